import { StyleSheet } from 'react-native';

import { useTranslate } from '@/language/useTranslate';
import { Card } from '@/design-system/kit/Card';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import type { ProductUsageGuide } from '@/product-knowledge/ingredients/usageGuide';
import { resultsTimeframe, type UsageSection } from '@/product-knowledge/ingredients/usageSections';

import { RoutineCategoriesContent } from './parts/RoutineCategoriesContent';

/** One question about using a product, answered in short and then in full. */
export function UsageCard({ section }: { section: UsageSection }) {
  const { title, value, emoji } = section;
  return (
    <Card row gap="lg">
      <Text style={styles.emoji} aria-hidden>
        {emoji}
      </Text>
      <View flex gap="xs">
        <Text type="text90R" italic color="$textNeutral">
          {title}
        </Text>
        <Text type="text65M" color="$textPrimary">
          {value}
        </Text>
        <Content section={section} />
      </View>
    </Card>
  );
}

function Content({ section }: { section: UsageSection }) {
  if (section.key === 'results') return <ResultsTimeframeContent results={section.content} />;
  if (section.key === 'routinePlacement')
    return <RoutineCategoriesContent currentCategory={section.content} />;
  return section.content ? <Text type="text80R">{section.content}</Text> : null;
}

function ResultsTimeframeContent({ results }: { results: ProductUsageGuide['results'] }) {
  const t = useTranslate();
  return <Text type="text80R">{resultsTimeframe(results, t)}</Text>;
}

const styles = StyleSheet.create({ emoji: { width: 40, fontSize: 30, lineHeight: 38 } });
