import { useNavigation } from '@react-navigation/native';

import { useTranslate } from '@/language/useTranslate';
import { formatPercent } from '@/language/numbers';
import { SemanticBox } from '@/design-system/kit/SemanticBox';
import { TouchableOpacity } from '@/design-system/kit/TouchableOpacity';
import { View } from '@/design-system/kit/View';
import { labelDoubt } from '@/product-knowledge/ingredients/labelDoubt';
import { scorePercent } from '@/product-knowledge/match/scorePercent';

import { baseScoreMapper } from '../baseScoreMapper';
import { useDetailsRequest } from '../detailsRequest';
import { useStore } from '../resultsContext';
import { useGetSummary, useSetOpenTabbedModal } from '../selectors';
import { words } from '../words';
import { IngredientBar, IngredientBarSkeleton } from './ingredients/IngredientBar';
import { SimpleSquare, type SquareType } from './SimpleSquare';
import { Wrapper } from './Wrapper';

const baseScoreLook = (score: number): SquareType =>
  score === 0 ? 'negative' : score >= 1 ? 'positive' : 'neutral';

/** The quality of the product, regardless of the user's skin. */
export function ProductSummaryCard() {
  const t = useTranslate();
  const navigation = useNavigation();
  const explainScore = useSetOpenTabbedModal();
  const details = useDetailsRequest();
  const { efficiency, base_score, tag_eu_banned, ...analysis } = useGetSummary();
  const isMedicine = useStore(({ product }) => labelDoubt(product) === 'medicine');
  const { ingredients, ingredients_normalized, ingredient_qualities, qualities } = analysis;
  const noteworthy_ingredients = analysis.noteworthy_ingredients ?? [];

  const openIngredients = (initial_filter = '') =>
    navigation.navigate('ExploreStack', {
      screen: 'IngredientsScreen',
      params: {
        ingredients,
        ingredients_normalized,
        ingredient_qualities,
        qualities,
        noteworthy_ingredients,
        initial_filter,
      },
    });

  const counted = (quality: 'positive' | 'negative' | 'questionable') => {
    const count = Math.round(qualities?.[`${quality}_count`] ?? 0);
    return { main_text: count, label_text: t(`${quality}Ingredients`, { count }) };
  };

  const isListed = Boolean(ingredients_normalized?.length);
  const isUnknown = details.isUnknown || !isListed;
  // The ingredients can't be opened before they are known.
  const showIngredients = isUnknown ? undefined : openIngredients;
  /** The ingredients screen isn't opened with a filter that nothing passes: it would be empty. */
  const showSome = (count: number | undefined) => (Math.round(count ?? 0) > 0 ? showIngredients : undefined);

  const baseScore = base_score ?? -1;
  const noteworthy = Object.keys(noteworthy_ingredients).length;
  const hasNegative = (qualities?.negative_percent ?? 0) > 0;
  return (
    <Wrapper tKey="product" extraStyle={{ gap: 10 }}>
      <View row wrap spread gap="md">
        <SimpleSquare
          main_text={formatPercent(scorePercent(efficiency ?? 0))}
          label_text={t('efficiency')}
          isUnknown={baseScore < 0}
          onPress={() => explainScore('base', 'efficiency')}
        />
        <SimpleSquare
          main_text={baseScoreMapper[baseScore] ?? ''}
          label_text={t('base_score')}
          type={baseScoreLook(baseScore)}
          onPress={() => explainScore('base', 'base_score')}
        />
        <SimpleSquare
          main_text={noteworthy}
          label_text={t('slide3.noteworthy', { count: noteworthy })}
          type={noteworthy > 0 ? 'positive' : 'neutral'}
          onPress={showSome(noteworthy)}
          onPressKey="show_noteworthy"
          isUnknown={isUnknown}
        />
      </View>
      {isListed && qualities && (
        <TouchableOpacity onPress={() => openIngredients()}>
          <IngredientBar qualities={qualities} />
        </TouchableOpacity>
      )}
      {isListed && details.isPending && <IngredientBarSkeleton />}
      {tag_eu_banned && (
        <SemanticBox
          type="error"
          mx={0}
          // Medicines may contain what is only banned in cosmetics: "banned" would worry patients.
          message={isMedicine ? t(words.notInCosmetics) : t('tag_eu_banned')}
        />
      )}
      <View row wrap spread gap="md">
        <SimpleSquare
          main_text={ingredients_normalized?.length ?? 0}
          label_text={t('dimensions.noIng')}
          onPress={showIngredients}
          isUnknown={!isListed}
        />
        <SimpleSquare
          {...counted('positive')}
          type="positive"
          onPress={showSome(qualities?.positive_count)}
          onPressKey="show_positive"
          isUnknown={isUnknown}
        />
        {hasNegative ? (
          <SimpleSquare
            {...counted('negative')}
            type="negative"
            onPress={showIngredients}
            onPressKey="show_negative"
          />
        ) : (
          <SimpleSquare
            {...counted('questionable')}
            type={qualities?.questionable_percent ? 'warning' : 'positive'}
            onPress={showSome(qualities?.questionable_count)}
            onPressKey="show_questionable"
            isUnknown={isUnknown}
          />
        )}
      </View>
    </Wrapper>
  );
}
