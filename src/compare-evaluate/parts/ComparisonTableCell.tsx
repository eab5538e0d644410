import { isValidElement, memo, type ReactNode } from 'react';

import { formatPrice } from '@/language/numbers';
import { Text, type TextProps } from '@/design-system/kit/Text';
import { View, type ViewProps } from '@/design-system/kit/View';

import { readValue, type ReadValue } from '../comparedValues';

export type TextLook = Omit<TextProps, 'children'>;
export type BoxLook = Omit<ViewProps, 'children'>;

interface ItemCell<Entry> {
  item: Entry;
  index: number;
  isBest: boolean;
  cellTextStyle: TextLook;
  bestCellTextStyle: TextLook;
}

/** How a row draws its cells. */
export interface CellLook<Entry> {
  /** How a cell's value is read from its entry. */
  comparing?: ReadValue<Entry>;
  cellTextAlign?: 'left' | 'center' | 'right';
  /** Draws a cell in another way. When it returns no element, the cell shows its value. */
  cellContent?: (cell: ItemCell<Entry>) => ReactNode;
  /** One style for all cells, or a list with one for each column. */
  cellStyle?: BoxLook | readonly BoxLook[];
  cellTextStyle?: TextLook | readonly TextLook[];
  /** Additional style of the cells with the best value. */
  bestCellStyle?: BoxLook;
  bestCellTextStyle?: TextLook;
  numberOfLines?: number;
}

interface ComparisonTableCellProps<Entry> {
  look: CellLook<Entry>;
  item: Entry;
  index: number;
  width: number;
  isBest: boolean;
  isHeading?: boolean;
}

const isList = <Look,>(look: Look | readonly Look[] | undefined): look is readonly Look[] =>
  Array.isArray(look);

const ofColumn = <Look,>(look: Look | readonly Look[] | undefined, index: number): Look | undefined =>
  isList(look) ? look[index] : look;

function valueText<Entry>(item: Entry, comparing: ReadValue<Entry> | undefined): string {
  if (!comparing) return '';
  const value = readValue(item, comparing);
  // One format for all numbers: only prices have decimals.
  if (typeof value === 'number') return formatPrice(value);
  return value === undefined || value === null || value === false || value === '' ? '-' : String(value);
}

function Cell<Entry>({ look, item, index, width, isBest, isHeading }: ComparisonTableCellProps<Entry>) {
  const { cellTextAlign = 'center', numberOfLines = 1 } = look;
  const cellTextStyle: TextLook = {
    type: 'text90R',
    color: '$textNeutral',
    center: cellTextAlign === 'center',
    right: cellTextAlign === 'right',
    ...ofColumn(look.cellTextStyle, index),
  };
  const bestCellTextStyle: TextLook = { type: 'text90BO', color: '$textSuccess', ...look.bestCellTextStyle };
  const content = look.cellContent?.({ item, index, isBest, cellTextStyle, bestCellTextStyle });
  const ground = isBest ? '$green' : isHeading ? '$backgroundElevatedLight' : '$backgroundDefaultLight';
  return (
    <View
      role={isHeading ? 'columnheader' : 'cell'}
      center
      padding="xs"
      bg={ground}
      {...ofColumn(look.cellStyle, index)}
      {...(isBest && look.bestCellStyle)}
      style={{ width }}
    >
      {isValidElement(content) ? (
        content
      ) : (
        <Text
          keepsLines
          numberOfLines={numberOfLines}
          on={ground}
          {...cellTextStyle}
          {...(isBest && bestCellTextStyle)}
        >
          {valueText(item, look.comparing)}
        </Text>
      )}
    </View>
  );
}

/** A cell of the table, memoised because large tables have thousands. */
export const ComparisonTableCell = memo(Cell) as typeof Cell;
