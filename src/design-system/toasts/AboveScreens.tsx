import type { ReactNode } from 'react';

/** Browsers and Android draw the root's last child above every screen by themselves. */
export const AboveScreens = ({ children }: { children: ReactNode }) => children;
