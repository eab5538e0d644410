import { useMemo } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { useCare, useGetUserRoutineGoals, useUserSkinType } from '@/account/userHooks';
import { useDisclose } from '@/design-system/dialogs/useDisclose';
import { Text } from '@/design-system/kit/Text';
import { classesInPlenty } from '@/product-knowledge/ingredients/strongClasses';
import { classesToAvoid } from '@/product-search/searchCare';

import { fulfilledOf, generateAdvice } from '../../generateAdvice';
import { AdviceCardModal } from './AdviceCardModal';
import { SquareRowText } from './SquareRowText';
import { SummaryCard } from './SummaryCard';
import type { EvaluationCardProps } from './useEvaluationRoutes';

/** What to add for the goals that aren't well served. */
export function AdviceCard({ evaluation, routes }: EvaluationCardProps) {
  const t = useTranslate();
  const modal = useDisclose();
  const skinType = useUserSkinType();
  const { must_have_goals_results: mustHave, nice_to_have_goals_results: niceToHave } =
    useGetUserRoutineGoals();
  const { scores, active_ingredients: held } = evaluation;
  const care = useCare();
  const advice = useMemo(() => {
    const avoided = [...classesInPlenty(held), ...classesToAvoid(care)];
    return generateAdvice(scores, mustHave, niceToHave, avoided);
  }, [scores, mustHave, niceToHave, held, care]);
  const count = (wanted: string) => advice.filter(({ category }) => category === wanted).length;

  const goals = [...mustHave, ...niceToHave];
  // Without a skin profile there are no goals that could be served.
  const isAllWell = skinType && fulfilledOf(goals, scores).length === goals.length;
  return (
    <SummaryCard tKey="advice.title" detailsFn={advice.length > 0 ? modal.onOpen : undefined}>
      {advice.length > 0 ? (
        <SquareRowText
          top={t('listEval.advice.top_improve')}
          squares={[
            { count: count('must_have'), text: 'listEval.advice.must_have', addNeutral: true },
            { count: count('nice_to_have'), text: 'listEval.advice.nice_to_have', addNeutral: true },
          ]}
          bottom={t('listEval.advice.bottom_improve')}
        />
      ) : (
        <Text center>{t(isAllWell ? 'listEval.advice.top_good' : 'nothingToShow')}</Text>
      )}
      <AdviceCardModal {...modal} advice={advice} navToProductSearch={routes.navToProductSearch} />
    </SummaryCard>
  );
}
