import { useTranslate } from '@/language/useTranslate';
import { Button } from '@/design-system/kit/Button';
import { Card } from '@/design-system/kit/Card';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import type { Qualities } from '@/product-knowledge/ingredients/summarizeQualities';

import type { IngredientFilter } from '../../ingredientRows';
import { FilterButton } from './FilterButton';
import { QualityBar } from './QualityBar';

interface IngredientsHeaderProps {
  qualities: Qualities;
  filter: IngredientFilter | null;
  onToggleFilter: (filter: IngredientFilter) => void;
  isAlphabetical: boolean;
  onToggleSort: () => void;
}

/** The quality of all ingredients, and the filters and sorting of their list. */
export function IngredientsHeader(props: IngredientsHeaderProps) {
  const { qualities, filter, onToggleFilter, isAlphabetical, onToggleSort } = props;
  const t = useTranslate();
  const isNoteworthy = filter === 'noteworthy';
  return (
    <View gap="lg" paddingB="md">
      <Text type="text50M" center color="$textPrimary" heading={1}>
        {t('slide3.title')}
      </Text>
      <Card centerH gap="lg">
        <QualityBar qualities={qualities} style={{ width: '90%' }} />
        <View row wrap center gap="md">
          {(['positive', 'negative', 'neutral', 'questionable'] as const).map(
            (quality) =>
              qualities[`${quality}_count`] > 0 && (
                <FilterButton
                  key={quality}
                  filter={quality}
                  label={t(`slide3.${quality}`)}
                  label_selected={`${qualities[`${quality}_count`]} ${t(`${quality}Ingredients`)}`}
                  isSelected={filter === quality}
                  onToggle={onToggleFilter}
                />
              ),
          )}
        </View>
      </Card>
      <View row wrap spread gap="md">
        <Button
          size="small"
          aria-pressed={isNoteworthy}
          {...(isNoteworthy ? { icon: 'close', iconSize: 14, iconRight: true } : { outline: true })}
          label={isNoteworthy ? t('slide3.noteworthy', { count: 2 }) : t('modals.showNoteworthy')}
          onPress={() => onToggleFilter('noteworthy')}
        />
        <Button
          size="small"
          bg="$backgroundDefaultLight"
          label={t(isAlphabetical ? 'slide3.sortPosition' : 'slide3.sortAlphabetically')}
          onPress={onToggleSort}
        />
      </View>
    </View>
  );
}
