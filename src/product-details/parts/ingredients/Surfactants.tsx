import { useTranslate } from '@/language/useTranslate';
import { TextBold } from '@/design-system/texts/TextBold';

import { surfactantRows } from '../../analysedIngredients';
import { lvlMap } from '../../lvlMap';
import { useGetSurfactantIngredientsInformation } from '../../selectors';
import { IngredientTable } from './IngredientTable';

/** The product's cleansing agents, and how gentle each is. */
export function Surfactants({ height = 50 }: { height?: number }) {
  const t = useTranslate();
  const { surfactant_ingredients_information, ingredients } = useGetSurfactantIngredientsInformation();
  const rows = surfactantRows(surfactant_ingredients_information, ingredients);
  return (
    <IngredientTable
      tKey="surfactants"
      colorCode="surfactant"
      columnWidth={70}
      height={height}
      rows={rows.map(({ irr_lvl, type, ...row }) => ({
        ...row,
        marks: [
          {
            heading: t('controls.ingredientMarks.irritation'),
            value: irr_lvl,
            text: irr_lvl === 0 ? undefined : t(`controls.ingredientMarks.${lvlMap[irr_lvl]}`),
          },
        ],
        explanation: (
          <TextBold
            thinBold
            fontSize={14}
            text={t(`slide3.surfactants.${type.toLowerCase()}`, { defaultValue: type })}
          />
        ),
      }))}
    />
  );
}
