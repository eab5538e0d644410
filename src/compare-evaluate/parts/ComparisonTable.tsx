import { Children, isValidElement, startTransition, useMemo, useState, type ReactNode } from 'react';

import { View } from '@/design-system/kit/View';
import { useScreenMetrics } from '@/platform/device/screen';
import { textScale } from '@/platform/device/textScale';

import type { ComparisonTableRowProps } from './ComparisonTableRow';
import { Pinned, TableFrame } from './TableFrame';
import { NearColumnsContext, rowHeight, TableLayoutContext } from './tableLayout';

interface ComparisonTableProps {
  /** Rows and sections. Rows with a `height` are drawn only near the view. */
  children: ReactNode;
  /** What a screen reader calls the table. */
  label?: string;
  isHighlightBest?: boolean;
  headerCellWidth?: number;
  cellWidth?: number;
  height?: number;
  /** The table's share of the free room (`flex`), in place of a height. */
  flex?: number;
}

/**
 * After how many points of scrolling the cells near the view are determined anew, and how far they reach outside it.
 */
const step = 100;
const ahead = 100;

const stepOf = (offset: number) => Math.max(0, Math.floor(offset / step) * step);

/**
 * Virtualisation: rows outside the view are replaced by empty space. Fixed rows are always rendered, together at the
 * top.
 */
function drawNear(children: ReactNode, from: number, to: number): ReactNode {
  const fixedRows: ReactNode[] = [];
  const rows: ReactNode[] = [];
  // Where the next row begins; null after a row of unknown height, from which on all rows are rendered.
  let top: number | null = 0;
  for (const row of Children.toArray(children)) {
    if (!isValidElement<Partial<ComparisonTableRowProps<unknown>>>(row)) continue;
    const { height, fixed } = row.props;
    const bottom: number | null = top === null || height === undefined ? null : top + rowHeight(height);
    const isFar = top !== null && bottom !== null && (bottom < from || top > to);
    if (fixed) fixedRows.push(row);
    else rows.push(isFar ? <View key={row.key} style={{ height: rowHeight(height!) }} /> : row);
    top = bottom;
  }
  return (
    <>
      {fixedRows.length > 0 && <Pinned edge="top">{fixedRows}</Pinned>}
      {rows}
    </>
  );
}

/** A table for comparing. Labels stay at the left edge, and fixed rows at the top, while the rest scrolls. */
export function ComparisonTable({
  children,
  label,
  isHighlightBest = true,
  headerCellWidth = 90,
  cellWidth = 156,
  height = 400,
  flex,
}: ComparisonTableProps) {
  const view = useScreenMetrics();
  const cells = cellWidth * textScale();
  // The labels always stand there: they leave room for the cells.
  const labels = Math.max(headerCellWidth, Math.min(headerCellWidth * textScale(), view.w(40)));
  const [left, setLeft] = useState(0);
  const [top, setTop] = useState(0);
  // In a transition, so that rendering new cells doesn't block scrolling.
  const look = ({ x, y }: { x?: number; y?: number }) =>
    startTransition(() => {
      if (x !== undefined) setLeft(stepOf(x));
      if (y !== undefined) setTop(stepOf(y));
    });
  const layout = useMemo(
    () => ({ isHighlightBest, headerCellWidth: labels, cellWidth: cells }),
    [isHighlightBest, labels, cells],
  );
  const column = cells + 1;
  const first = Math.max(0, Math.floor((left - ahead) / column));
  const count = Math.ceil((view.width_full + step + 2 * ahead) / column) + 1;
  const columns = useMemo(() => ({ first, end: first + count }), [first, count]);

  return (
    <TableLayoutContext value={layout}>
      <NearColumnsContext value={columns}>
        <View style={flex === undefined ? { height } : { flex }}>
          <TableFrame label={label} onMove={look}>
            {drawNear(children, top - ahead, top + view.height + ahead)}
          </TableFrame>
        </View>
      </NearColumnsContext>
    </TableLayoutContext>
  );
}
