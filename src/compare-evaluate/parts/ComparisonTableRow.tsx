import { use, useMemo, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';

import { findBestColumns, readValue, type BestOrder } from '../comparedValues';
import { ComparisonTableCell, type BoxLook, type CellLook } from './ComparisonTableCell';
import { Pinned } from './TableFrame';
import { NearColumnsContext, rowHeight, TableLayoutContext } from './tableLayout';

export interface ComparisonTableRowProps<Entry> extends CellLook<Entry> {
  /** The compared entries, one for each column, in the same order in all rows of a table. */
  data?: readonly Entry[];
  /** Marks the cells with the best value. */
  getBestBy?: BestOrder;
  /** Whether an entry can't be the best, however good its value is. */
  isOut?: (entry: Entry) => boolean;
  /** Whether the row stays at the top while the table scrolls. */
  fixed?: boolean;
  /** The row's label; with null the row has no cell for it. */
  headerCellContent?: string | (() => ReactNode) | null;
  headerCellStyle?: BoxLook;
  rowStyle?: BoxLook;
  /** The row's height, if it is fixed. Only cells near the view are drawn then. */
  height?: number;
}

const nothing: never[] = [];
const allColumns = { first: 0, end: Infinity };

export function ComparisonTableRow<Entry>(props: ComparisonTableRowProps<Entry>) {
  const { data = nothing, comparing, getBestBy, isOut, fixed, headerCellContent = '', height } = props;
  const { isHighlightBest, headerCellWidth, cellWidth } = use(TableLayoutContext);
  const { first, end } = height === undefined ? allColumns : use(NearColumnsContext);
  const best = useMemo(() => {
    if (!comparing || !getBestBy) return null;
    const rivals = [...data.keys()].filter((column) => !isOut?.(data[column]!));
    const values = rivals.map((column) => readValue(data[column]!, comparing));
    return new Set([...findBestColumns(values, getBestBy)].map((place) => rivals[place]));
  }, [data, comparing, getBestBy, isOut]);

  const farColumns = (count: number) => (
    <View bg="$backgroundDefaultLight" style={{ width: count * (cellWidth + 1) - 1 }} />
  );
  return (
    // The row's background shows through between the cells, as lines.
    <View
      role="row"
      row
      gap={1}
      paddingB={1}
      bg="$outlineDefault"
      {...props.rowStyle}
      style={height !== undefined && { height: rowHeight(height) }}
    >
      {headerCellContent !== null && (
        <Pinned edge="left">
          <LabelCell {...props} headerCellContent={headerCellContent} width={headerCellWidth} />
        </Pinned>
      )}
      {first > 0 && farColumns(first)}
      {data.slice(first, end).map((item, place) => (
        <ComparisonTableCell
          key={first + place}
          look={props}
          item={item}
          index={first + place}
          width={cellWidth}
          isBest={isHighlightBest && !!best?.has(first + place)}
          isHeading={fixed}
        />
      ))}
      {end < data.length && farColumns(data.length - end)}
      {/* Fills the rest of the table's width when there are only a few columns. */}
      <View flex bg={fixed ? '$backgroundElevatedLight' : '$backgroundDefaultLight'} />
    </View>
  );
}

interface LabelCellProps extends Pick<
  ComparisonTableRowProps<never>,
  'headerCellContent' | 'headerCellStyle' | 'numberOfLines'
> {
  width: number;
}

function LabelCell({ headerCellContent, headerCellStyle, numberOfLines = 1, width }: LabelCellProps) {
  return (
    <View bg="$outlineDefault" style={[styles.label, { width: width + 1 }]}>
      <View
        role={headerCellContent ? 'rowheader' : 'cell'}
        flex
        center
        gap="xs"
        padding="xs"
        bg="$backgroundElevatedLight"
        {...headerCellStyle}
      >
        {typeof headerCellContent === 'function' ? (
          headerCellContent()
        ) : (
          <Text type="text90M" color="$textNeutralHeavy" center keepsLines numberOfLines={numberOfLines}>
            {headerCellContent}
          </Text>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // The line at the label's right edge belongs to the label, so that it stays while the cells scroll.
  label: { flexGrow: 1, paddingRight: 1, marginRight: -1 },
});
