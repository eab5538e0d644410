import { useTranslate } from '@/language/useTranslate';
import { useUserDetailsIngredients } from '@/account/userHooks';
import { SemanticBox } from '@/design-system/kit/SemanticBox';
import { ingredient_classes_common } from '@/product-knowledge/ingredients/ingredientClasses';

import { CardPartEmpty } from './CardPartEmpty';
import { NegativeTextList } from './NegativeTextList';
import { SquareRowText } from './SquareRowText';
import { SummaryCard } from './SummaryCard';
import type { EvaluationCardProps } from './useEvaluationRoutes';

const popular = new Set(Object.values(ingredient_classes_common).flat());

/** Ingredients that the user loves or avoids, and how many popular ones there are. */
export function UserIngredientsSummary({ evaluation, routes }: EvaluationCardProps) {
  const t = useTranslate();
  const { blacklisted, whitelisted } = useUserDetailsIngredients();
  const { all_ingredients, active_ingredients } = evaluation;
  const avoided = all_ingredients.filter((name) => blacklisted.includes(name));
  const favourites = all_ingredients.filter((name) => whitelisted.includes(name));
  const actives = active_ingredients.filter((name) => popular.has(name)).length;
  const { navToCompare, navToBlacklisted } = routes;
  const details = blacklisted.length > 0 ? () => navToCompare('ingredients') : navToBlacklisted;
  return (
    <SummaryCard tKey="ingredientSummary" detailsFn={details}>
      {blacklisted.length + whitelisted.length > 0 && (
        <SquareRowText
          top={
            avoided.length > 0
              ? t('listEval.ingredientMatch.blacklisted.match')
              : favourites.length > 0
                ? t('listEval.ingredientMatch.whitelisted.match')
                : undefined
          }
          squares={[
            { count: favourites.length, text: 'whitelistedShort' },
            { count: avoided.length, text: 'blacklistedShort' },
          ]}
        />
      )}
      {blacklisted.length === 0 && (
        <CardPartEmpty
          text={t('listEval.ingredientMatch.blacklisted.empty')}
          btnText={t('listEval.addNow')}
        />
      )}
      <NegativeTextList names={avoided} />
      {actives > 0 && (
        <SemanticBox mx={0} message={t('listEval.ingredientMatch.actives_count', { count: actives })} />
      )}
    </SummaryCard>
  );
}
