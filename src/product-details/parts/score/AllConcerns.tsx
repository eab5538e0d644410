import { ScrollView, StyleSheet } from 'react-native';

import { useTranslate } from '@/language/useTranslate';
import { Button } from '@/design-system/kit/Button';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';

import type { ExplanationPage } from '../../explanationPages';
import { useGetSkinConcernsMatchUser } from '../../selectors';

interface AllConcernsProps {
  pages: readonly ExplanationPage[];
  onExplain: () => void;
}

/** The product's scores for all concerns, also those that the user doesn't have. */
export function AllConcerns({ pages, onExplain }: AllConcernsProps) {
  const t = useTranslate();
  const match = useGetSkinConcernsMatchUser();
  const isIn = (list: 'positive_match' | 'negative_match' | 'neutral_match', concern: string) =>
    match?.[list].some((matched) => matched === concern) ?? false;
  return (
    <ScrollView tabIndex={0} contentContainerStyle={styles.page}>
      <View row wrap gap="md">
        {pages.map(({ dKey, score }) => {
          const isGood = isIn('positive_match', dKey);
          const isBad = isIn('negative_match', dKey);
          const isOwn = isGood || isBad || isIn('neutral_match', dKey);
          const look = {
            type: isOwn ? 'text80M' : 'text80R',
            on: isGood ? '$green' : isBad ? '$red' : '$overlayCard',
          } as const;
          return (
            <View key={dKey} row centerV gap="sm" br="br40" padding="lg" bg={look.on} style={styles.cell}>
              <Text flex scale {...look}>
                {t(dKey)}
              </Text>
              <Text {...look}>{score}</Text>
            </View>
          );
        })}
      </View>
      <Button selfCenter icon="refresh" label={t('overallScore.scoreExpl')} onPress={onExplain} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { padding: 12, gap: 12 },
  cell: { width: '45%', flexGrow: 1 },
});
