import { type ReactNode, useState } from 'react';

import { useColor } from '@/design-system/colors/colorMode';
import { ProConPair } from '@/design-system/cards/ProConPair';
import { OpenedIcon, OpenIcon } from '@/design-system/kit/stateIcons';
import { SwirlSeparator } from '@/design-system/page/SwirlSeparator';
import { Card } from '@/design-system/kit/Card';
import { Collapsible } from '@/design-system/kit/Collapsible';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { useTranslate } from '@/language/useTranslate';
import { translateNote } from '@/product-knowledge/words';

import { Wrapper } from '../Wrapper';
import { CircleBox, type colorCodes } from './CircleBox';

interface Mark {
  /** The heading of the value's column; the last column may have none. */
  heading?: string;
  value: string | number;
  text?: string;
}

interface IngredientTableRow {
  name: string;
  marks: Mark[];
  pros: string[];
  cons: string[];
  /** Shown in an open row, below the pros and cons of the ingredient. */
  explanation?: ReactNode;
}

interface IngredientTableProps {
  tKey: 'surfactants' | 'uvFilters';
  colorCode: keyof typeof colorCodes;
  columnWidth: number;
  rows: IngredientTableRow[];
  height: number;
}

/** A table of ingredients, such as UV filters, with their ratings; each row opens to show more. */
export function IngredientTable({ tKey, colorCode, columnWidth, rows, height }: IngredientTableProps) {
  const t = useTranslate();
  const color = useColor();
  const [open, setOpen] = useState<readonly number[]>([]);
  const [first] = rows;
  if (!first) return null;
  const toggle = (row: number) =>
    setOpen(open.includes(row) ? open.filter((other) => other !== row) : [...open, row]);
  return (
    <View gap="md">
      <SwirlSeparator height={height} />
      <Wrapper tKey={tKey}>
        <Card paddingV="md">
          <View row right aria-hidden>
            {first.marks.map(({ heading }, column) => (
              <Text
                key={column}
                type="text90M"
                center
                color="$textNeutralHeavy"
                style={{ width: columnWidth }}
              >
                {heading}
              </Text>
            ))}
          </View>
          {rows.map(({ name, marks, pros, cons, explanation }, row) => (
            <View
              key={row}
              style={row > 0 && { borderTopWidth: 1, borderTopColor: color('$outlineDefault') }}
            >
              <Collapsible
                isExpanded={open.includes(row)}
                onToggle={() => toggle(row)}
                label={[name, ...marks.map(({ heading, text }) => text && `${heading ?? ''} ${text}`.trim())]
                  .filter(Boolean)
                  .join(', ')}
                header={(isOpen) => (
                  <View row centerV paddingV="lg">
                    {isOpen ? <OpenedIcon /> : <OpenIcon />}
                    <Text flex type="text80M" numberOfLines={1} marginH="sm">
                      {name}
                    </Text>
                    {marks.map(({ value, text }, column) => (
                      <CircleBox
                        key={column}
                        d={value}
                        text={text}
                        sideW={columnWidth}
                        colorCode={colorCode}
                      />
                    ))}
                  </View>
                )}
              >
                <View gap="sm" paddingB="lg" paddingL="xl">
                  {pros.map((text) => (
                    <ProConPair key={text} pro text={translateNote(text, t)} />
                  ))}
                  {cons.map((text) => (
                    <ProConPair key={text} text={translateNote(text, t)} />
                  ))}
                  {explanation}
                </View>
              </Collapsible>
            </View>
          ))}
        </Card>
      </Wrapper>
    </View>
  );
}
