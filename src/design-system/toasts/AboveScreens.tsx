import type { ReactNode } from 'react';

/** In browsers and on Android the root's last child is above every screen already. */
export const AboveScreens = ({ children }: { children: ReactNode }) => children;
