import { useTranslate } from '@/language/useTranslate';
import { useScreenMetrics } from '@/platform/device/screen';

import { uvFilterRows } from '../../analysedIngredients';
import { useGetUVFilterIngredientsInformation } from '../../selectors';
import { IngredientTable } from './IngredientTable';

/** The product's UV filters, and against which rays each protects. */
export function UVFilters({ height = 50 }: { height?: number }) {
  const t = useTranslate();
  const columnWidth = useScreenMetrics().w(15);
  const { uvData, ingredients } = useGetUVFilterIngredientsInformation();
  const mark = (value: string, heading?: string) => ({
    heading,
    value,
    text: t(`controls.ingredientMarks.${value}`, { defaultValue: value }),
  });
  return (
    <IngredientTable
      tKey="uvFilters"
      colorCode="uv"
      columnWidth={columnWidth}
      height={height}
      rows={uvFilterRows(uvData, ingredients).map(({ uva, uvb, type, ...row }) => ({
        ...row,
        marks: [mark(uva, 'UVA'), mark(uvb, 'UVB'), mark(type)],
      }))}
    />
  );
}
