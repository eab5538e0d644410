import type { ReactNode } from 'react';

/** A phone's system keeps the place of its screen reader by itself. */
export const KeepsFocus = ({ children }: { children: ReactNode }) => children;
