import { useTranslate } from '@/language/useTranslate';
import { TextBold } from '@/design-system/texts/TextBold';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import type { GoalScore } from '@/product-knowledge/routine-steps/routineEvaluation';
import { type GoalKey, skinGoals } from '@/product-knowledge/skin/skinGoals';

import { useGetRelevantProducts } from '../../evaluationQueries';

type Contribution = readonly [ingredients: string, cause: string, step: string];

/** Merges ingredients that serve a goal for the same reason at the same step. */
export function groupIngredientsByGoalAndStep(bonus: readonly Contribution[] = []): Contribution[] {
  const groups = new Map<string, Contribution>();
  for (const [ingredient, cause, step] of bonus) {
    const key = JSON.stringify([cause, step]);
    const known = groups.get(key);
    groups.set(key, [known ? `${known[0]}, ${ingredient}` : ingredient, cause, step]);
  }
  return [...groups.values()];
}

interface GoalExplanationListProps {
  goal: GoalKey;
  score: GoalScore | undefined;
}

/** Which products of the routine serve a goal, and how. */
export function GoalExplanationList({ goal, score }: GoalExplanationListProps) {
  const t = useTranslate();
  const find = useGetRelevantProducts();
  const { goal_short, goal_explanation } = skinGoals[goal];
  const { main, bonus } = score?.explanation ?? {};
  const lines = [...(main ? [main] : []), ...groupIngredientsByGoalAndStep(bonus)].flatMap(
    ([ingredients, cause, step], index) => {
      const products = find(ingredients, step);
      if (products.length === 0) return [];
      const names = products.map(({ name, brand }) => `${name} (${brand})`).join(' & ');
      const contain = t('cause_to_explanation.contain', { count: products.length });
      // A reason without a text is told by the names of its ingredients.
      const why = cause ? t(`cause_to_explanation.${cause}`, { defaultValue: ingredients }) : ingredients;
      const effect = `**${names}** ${contain} ${why}.`;
      if (index > 0) return [effect];
      const does = t(goal_explanation);
      return [`${effect} ${t('cause_to_explanation.this')} ${does.charAt(0).toLowerCase()}${does.slice(1)}`];
    },
  );
  return (
    <View gap="lg" padding="pagePad">
      <View gap="xs" br="br40" padding="lg" bg="$lightBlue">
        <Text type="text60M" center color="$textPrimary" on="$lightBlue" heading={2}>
          {t(goal_short)}
        </Text>
        <Text center on="$lightBlue">
          {t(goal_explanation)}
        </Text>
      </View>
      {main ? (
        lines.map((line) => <TextBold key={line} text={line} />)
      ) : (
        <Text center color="$textDanger">
          {t('listEval.routineGoals.not_supported')}
        </Text>
      )}
    </View>
  );
}
