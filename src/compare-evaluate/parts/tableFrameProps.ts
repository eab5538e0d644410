import type { ReactNode } from 'react';

export interface TableFrameProps {
  /** What a screen reader calls the table. */
  label?: string;
  /** Told of each movement; on phones one direction at a time. */
  onMove: (offset: { x?: number; y?: number }) => void;
  children: ReactNode;
}

export interface PinnedProps {
  edge: 'left' | 'top';
  children: ReactNode;
}

/** Up to here what is pinned stays; from there on it moves along. */
export const farthest = { left: 1000, top: 10_000 };
