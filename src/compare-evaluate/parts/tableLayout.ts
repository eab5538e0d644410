import { createContext } from 'react';

export interface TableLayout {
  isHighlightBest: boolean;
  headerCellWidth: number;
  cellWidth: number;
}

/** What a table says to all of its rows. */
export const TableLayoutContext = createContext<TableLayout>({
  isHighlightBest: true,
  headerCellWidth: 115,
  cellWidth: 100,
});

/** The columns near the view. Only rows of a known height ask: others grow with what their cells hold. */
export const NearColumnsContext = createContext<{ first: number; end: number }>({ first: 0, end: 0 });
