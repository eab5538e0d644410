import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { Loaded } from '@/design-system/loading/Loaded';
import { SwirlSeparator } from '@/design-system/page/SwirlSeparator';
import { Button } from '@/design-system/kit/Button';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { TemplateRowSkeleton } from '@/design-system/skeletons/cards';
import { useScreenMetrics } from '@/platform/device/screen';
import { simpleClick } from '@/server-access/reporting/clicks';

import type { Candidate } from '../routineTemplateStore';
import type { SuggestionKind, SuggestionSearch } from '../suggestionSearches';
import { useSuggestions } from '../useSuggestions';
import { words } from '../words';

interface StepSuggestionsProps {
  kind: SuggestionKind;
  search: SuggestionSearch;
  /** Words that the best products have in their names. */
  named?: readonly string[];
  onSeeMore: () => void;
  renderProductList: (products: readonly Candidate[]) => ReactNode;
}

const lesserStyle = { size: 'small', bg: '$violet', shadow: 'sh10', iconRight: true } as const;

/** A few products for a step, and the way to more of their kind. */
export function StepSuggestions({ kind, search, named, onSeeMore, renderProductList }: StepSuggestionsProps) {
  const t = useTranslate();
  const { w } = useScreenMetrics();
  const navigation = useNavigation();
  const suggestions = useSuggestions(kind, search, named);
  const title = kind === 'nearest' ? t(words.nearest) : t(`routineTemplate.${kind}`);
  /** The label for screen readers names the list, because every list has the same buttons. */
  const lesser = (label: string) => ({ ...lesserStyle, label, 'aria-label': `${label}: ${title}` }) as const;
  const goToCompare = () => {
    simpleClick('compare_fromTemplates');
    const params = { products: suggestions.data ?? [], hideActions: true };
    navigation.navigate('ExploreStack', { screen: 'Compare', params });
  };
  return (
    <View gap="lg" marginH="pagePad">
      <View gap="md">
        <Text type="text65M" heading={3}>
          {title}
        </Text>
        <View row wrap gap="md">
          <Button {...lesser(t('seeMore'))} icon="arrow_up" onPress={onSeeMore} />
          <Button {...lesser(t('compareScreen.compare'))} icon="compare" onPress={goToCompare} />
        </View>
      </View>
      <Loaded
        query={suggestions}
        skeleton={<TemplateRowSkeleton style={{ width: w(65) }} />}
        empty={
          <Text center color="$textNeutral">
            {t('noProducts')} 😬
          </Text>
        }
      >
        {renderProductList}
      </Loaded>
      <SwirlSeparator height={60} />
    </View>
  );
}
