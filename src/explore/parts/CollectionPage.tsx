import { useDeferredValue, useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { useCare } from '@/account/userHooks';
import { navigateWithRef } from '@/routing/navigationRef';
import { useTranslate } from '@/language/useTranslate';
import { RowScroller } from '@/design-system/page/RowScroller';
import { Section } from '@/design-system/page/Section';
import { SwirlSeparator } from '@/design-system/page/SwirlSeparator';
import { Button } from '@/design-system/kit/Button';
import { Card } from '@/design-system/kit/Card';
import { Text } from '@/design-system/kit/Text';
import { textWidth } from '@/design-system/kit/textSize';
import { View } from '@/design-system/kit/View';
import { useScreenMetrics } from '@/platform/device/screen';
import { type FilterPreset, filterPresets } from '@/product-search/filters/filterPresets';
import type { SearchParams } from '@/product-search/searchParams';
import { simpleClick } from '@/server-access/reporting/clicks';

import {
  collectionGroups,
  collectionGroupsKelvra,
  collectionsWithCare,
  type CollectionGroup,
} from '../collectionGroups';

interface CollectionPageProps {
  navToFilterSearch: (params?: SearchParams) => void;
}

const allGroups = [...collectionGroupsKelvra, ...collectionGroups];
/** The rows that are rendered first; together they are higher than a window. */
const firstGroups = allGroups.slice(0, 4);

/** All collections, row by row. */
export function CollectionPage({ navToFilterSearch }: CollectionPageProps) {
  // Rows further down are rendered later, so that the page appears at once.
  return useDeferredValue(allGroups, firstGroups).map((group, place) => (
    <View key={group.title} gap="xl">
      {place > 0 && <SwirlSeparator height={50} />}
      <CollectionScroll section={group} navToFilterSearch={navToFilterSearch} />
    </View>
  ));
}

function CollectionScroll({
  section,
  navToFilterSearch,
}: CollectionPageProps & { section: CollectionGroup }) {
  const t = useTranslate();
  const row = useRef<ScrollView>(null);
  const care = useCare();
  const { title, data, navTo } = section;
  return (
    <Section title={t(`explorePage.${title}`)}>
      {navTo && (
        <Button
          selfCenter
          size="small"
          bg="$violet"
          icon="next"
          iconRight
          label={t(`explorePage.${navTo.cta}`)}
          onPress={() => navigateWithRef(navTo.stack as string, { screen: navTo.screen })}
        />
      )}
      <RowScroller ref={row} contentContainerStyle={styles.cards}>
        {collectionsWithCare(data, care).map((key) => (
          <CollectionCard
            key={key}
            item={filterPresets[key]}
            onPress={(params) => {
              navToFilterSearch(params);
              row.current?.scrollTo({ x: 0, animated: true });
            }}
          />
        ))}
      </RowScroller>
    </Section>
  );
}

interface CollectionCardProps {
  item: FilterPreset;
  onPress: (params?: SearchParams) => void;
}

function CollectionCard({ item, onPress }: CollectionCardProps) {
  const t = useTranslate();
  const { w } = useScreenMetrics();
  const open = () => {
    simpleClick(`collection_${item.title}`);
    onPress({ ...item.params, title: item.title });
  };
  return (
    <Card gap="xs" onPress={open} style={{ width: textWidth(w(43)) }}>
      <Text style={styles.emoji}>{t(item.emoji)}</Text>
      <Text type="text70M" lineHeight={20}>
        {t(item.title)}
      </Text>
      <Text type="text90R" color="$textNeutral">
        {t(item.description)}
      </Text>
      <View style={styles.pillPlace}>
        <View center br="br100" bg="$violet" paddingH="md" style={styles.pill}>
          <Text type="text90M" color="$textPrimary" on="$violet" center>
            {t('explorePage.viewCollection')}
          </Text>
        </View>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  // Room for the cards' shadows, which a scroller cuts off.
  cards: { paddingBottom: 6 },
  emoji: { fontSize: 36, lineHeight: 46 },
  pillPlace: { marginTop: 'auto', paddingTop: 8, alignItems: 'flex-start' },
  pill: { minHeight: 28 },
});
