import { useTranslate } from '@/language/useTranslate';
import { useGetUserRoutineGoals } from '@/account/userHooks';
import { NoSkinType } from '@/product-cards/NoSkinType';

import { fulfilledOf } from '../../generateAdvice';
import { SquareRowText } from './SquareRowText';
import { SummaryCard } from './SummaryCard';
import type { EvaluationCardProps } from './useEvaluationRoutes';

/** How many of the user's goals the products serve. */
export function FulfillmentCard({ evaluation: { scores }, routes }: EvaluationCardProps) {
  const t = useTranslate();
  const goals = useGetUserRoutineGoals();
  const wanted = [...goals.must_have_goals_results, ...goals.nice_to_have_goals_results];
  if (wanted.length === 0) return <NoSkinType tKey="noRoutineGoals" />;

  const fulfilled = fulfilledOf(wanted, scores).length;
  const missing = wanted.length - fulfilled;
  const verdict = fulfilled > missing ? 'fulfilled_majority' : 'unfulfilled_majority';
  return (
    <SummaryCard tKey="routineGoals.title" detailsFn={() => routes.navToRoutineGoals(scores, goals)}>
      <SquareRowText
        top={t('listEval.routineGoals.subtitle')}
        squares={[
          { count: fulfilled, text: 'listEval.routineGoals.fulfilled_txt' },
          { count: missing, text: 'listEval.routineGoals.not_fulfilled_txt' },
        ]}
        bottom={t(`listEval.routineGoals.${verdict}`)}
      />
    </SummaryCard>
  );
}
