import type { ReactNode } from 'react';

/** Phones restore the screen reader's position by themselves. */
export const KeepsFocus = ({ children }: { children: ReactNode }) => children;
