import { createContext } from 'react';

import { textScale } from '@/platform/device/textScale';

export interface TableLayout {
  isHighlightBest: boolean;
  headerCellWidth: number;
  cellWidth: number;
}

/** The settings of a table for all of its rows. */
export const TableLayoutContext = createContext<TableLayout>({
  isHighlightBest: true,
  headerCellWidth: 115,
  cellWidth: 100,
});

/**
 * The columns near the view. Only rows of a fixed height use them, because the height of others depends on all their
 * cells.
 */
export const NearColumnsContext = createContext<{ first: number; end: number }>({ first: 0, end: 0 });

/** A row's height, with the line below it. Enlarged texts enlarge the whole table. */
export const rowHeight = (height: number): number => Math.round(height * textScale()) + 1;
