import { useTranslate } from '@/language/useTranslate';
import { useUserLifestyleChoices } from '@/account/userHooks';
import { Text } from '@/design-system/kit/Text';
import { isPraise } from '@/product-knowledge/skin/lifestyleTags';

import { CardPartEmpty } from './CardPartEmpty';
import { NegativeTextList } from './NegativeTextList';
import { SquareRowText } from './SquareRowText';
import { SummaryCard } from './SummaryCard';
import type { EvaluationCardProps } from './useEvaluationRoutes';

/** Which of the user's choices the products break. */
export function LifestyleChoicesSummary({ evaluation, routes }: EvaluationCardProps) {
  const t = useTranslate();
  const choices = useUserLifestyleChoices() ?? [];
  const conflicts = evaluation.lifestyle_tags.filter((tag) => choices.includes(tag) && !isPraise(tag));
  const { navToCompare, navToLifestyle } = routes;
  if (choices.length === 0) {
    return (
      <SummaryCard tKey="lifestyleSummary" detailsFn={navToLifestyle}>
        <CardPartEmpty text={t('listEval.lifestyleMatch.empty')} btnText={t('listEval.addNow')} />
      </SummaryCard>
    );
  }
  if (conflicts.length === 0) {
    return (
      <SummaryCard tKey="lifestyleSummary" detailsFn={navToLifestyle}>
        <Text center>
          {/* Without ingredient lists nobody can say that the products meet the user's choices. */}
          {t(evaluation.all_ingredients.length > 0 ? 'listEval.lifestyleMatch.no_match' : 'nothingToShow')}
        </Text>
      </SummaryCard>
    );
  }
  return (
    <SummaryCard tKey="lifestyleSummary" detailsFn={() => navToCompare('lifestyle')}>
      <SquareRowText
        squares={[
          { count: choices.length - conflicts.length, text: 'listEval.lifestyleMatch.lifestyleMatched' },
          { count: conflicts.length, text: 'listEval.lifestyleMatch.lifestyleUnMatched' },
        ]}
        bottom={t('listEval.lifestyleMatch.match')}
      />
      <NegativeTextList names={conflicts.map((tag) => t(tag))} />
    </SummaryCard>
  );
}
