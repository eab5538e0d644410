import { useQuery } from '@tanstack/react-query';

import { useTranslate } from '@/language/useTranslate';
import { formatPercent } from '@/language/numbers';
import { useUserSkinType } from '@/account/userHooks';
import { View } from '@/design-system/kit/View';
import { scorePercent } from '@/product-knowledge/match/scorePercent';
import type { SkinType } from '@/product-knowledge/skin/skinModel';
import { specialIngredientsQuery } from '@/server-access/referenceQueries';

import {
  useGetRoutineGoals,
  useGetSavedIngredients,
  useGetSkinConcernsMatchUser,
  useGetSummary,
  useLifestyleMatch,
  useSetOpenIngredientDialog,
  useSetOpenTabbedModal,
} from '../selectors';
import { SimpleSquare, type SquareType } from './SimpleSquare';
import { Wrapper } from './Wrapper';

interface SummaryCardProps {
  /** Scrolls to the card with the details; missing if the screen doesn't have it. */
  scrollToConcerns?: () => void;
  scrollToRoutineGoals?: () => void;
  scrollToLifestyleResults?: () => void;
}

const skinTypeLook = (score: number): SquareType =>
  score > 0.6 ? 'positive' : score < 0.25 ? 'negative' : 'primary';

/** How well the product suits this user, in six figures. */
export function SummaryCard(props: SummaryCardProps) {
  const { scrollToConcerns, scrollToRoutineGoals, scrollToLifestyleResults } = props;
  const t = useTranslate();
  const skinType = useUserSkinType();
  const summary = useGetSummary();
  const concerns = useGetSkinConcernsMatchUser();
  const goals = useGetRoutineGoals();
  const lifestyle = useLifestyleMatch();
  const saved = useGetSavedIngredients();
  // Without a list of ingredients, the number of allergens and others is unknown, not 0.
  const isUnknown = !summary.ingredients_normalized?.length;
  const specialIngredients = useQuery(specialIngredientsQuery());
  const explainScore = useSetOpenTabbedModal();
  const nameIngredients = useSetOpenIngredientDialog();

  const skinTypeScore = (skinType && summary[skinType as SkinType]) || 0;
  const addressed = concerns?.positive_match.length ?? 0;
  const atRisk = concerns?.negative_match.length ?? 0;
  const supported =
    (goals?.must_have_goals_satisfaction.length ?? 0) + (goals?.nice_to_have_goals_satisfaction.length ?? 0);
  const conflicts = lifestyle.broken.length;
  const avoided = saved?.blacklistedIngredients?.length ?? 0;
  return (
    <Wrapper tKey="match" extraStyle={{ gap: 10 }}>
      <View row wrap spread gap="md">
        {skinType && (
          <SimpleSquare
            main_text={formatPercent(scorePercent(skinTypeScore))}
            label_text={t('results.skinTypeMatchBox')}
            type={skinTypeLook(skinTypeScore)}
            onPress={() => explainScore('skinType', 'skinType')}
          />
        )}
        <SimpleSquare
          main_text={addressed}
          label_text={t('results.positiveConcernsBox', { count: addressed })}
          type={addressed > 0 ? 'positive' : 'negative'}
          onPress={scrollToConcerns}
        />
        <SimpleSquare
          main_text={atRisk}
          label_text={t('results.negativeConcernsBox', { count: atRisk })}
          type={atRisk > 0 ? 'negative' : 'positive'}
          onPress={scrollToConcerns}
        />
      </View>
      <View row wrap spread gap="md">
        <SimpleSquare
          main_text={supported}
          label_text={t('results.routineGoalsBox', { count: supported })}
          type={supported > 0 ? 'positive' : 'neutral'}
          onPress={scrollToRoutineGoals}
          isUnknown={isUnknown || !specialIngredients.data}
        />
        <SimpleSquare
          main_text={conflicts}
          label_text={t('results.lifestyleBox', { count: conflicts })}
          type={conflicts > 0 ? 'negative' : 'positive'}
          onPress={scrollToLifestyleResults}
          isUnknown={(isUnknown || lifestyle.unknown.length > 0) && conflicts === 0}
        />
        <SimpleSquare
          main_text={avoided}
          label_text={t('blacklisted', { count: avoided })}
          type={avoided > 0 ? 'negative' : 'positive'}
          onPress={() => nameIngredients('ingredientLists', 'blacklisted_ingredients')}
          isUnknown={isUnknown}
        />
      </View>
    </Wrapper>
  );
}
