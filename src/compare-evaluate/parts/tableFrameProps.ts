import type { ReactNode } from 'react';

export interface TableFrameProps {
  /** What a screen reader calls the table. */
  label?: string;
  /** Called with the new offset on each scroll; on phones for one direction at a time. */
  onMove: (offset: { x?: number; y?: number }) => void;
  children: ReactNode;
}

export interface PinnedProps {
  edge: 'left' | 'top';
  children: ReactNode;
}

/** How many points a table can be scrolled until its pinned labels and rows scroll along. */
export const farthest = { left: 1000, top: 10_000 };
