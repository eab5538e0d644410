import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useRef, useState } from 'react';
import type { ScrollView } from 'react-native';

import { useTranslate } from '@/language/useTranslate';
import { EmptySpace } from '@/design-system/page/EmptySpace';
import { Page } from '@/design-system/page/Page';
import { Icon } from '@/design-system/kit/Icon';
import { SegmentedControl } from '@/design-system/fields/SegmentedControl';
import { Text } from '@/design-system/kit/Text';
import { TouchableOpacity } from '@/design-system/kit/TouchableOpacity';
import { View } from '@/design-system/kit/View';
import { ContentPage } from '@/learning/ContentPage';
import { useWalkthroughOnFocus } from '@/tours/useWalkthroughOnFocus';
import { useSetBarVisibility } from '@/platform/navigation-bar/useSetBarVisibility';

import { CollectionPage } from '../parts/CollectionPage';
import type { ExploreRoutes } from '../routes';

/** Which page shows: the one that was asked for when the screen was last opened, until the user turns to the other. */
function usePageIndex() {
  const { params } = useRoute<RouteProp<ExploreRoutes['Tabs'], 'ExploreTab'>>();
  const [{ opened, index }, setPage] = useState({ opened: params, index: params?.initialIndex ?? 0 });
  if (opened !== params) setPage({ opened: params, index: params?.initialIndex ?? 0 });
  return [index, (index: number) => setPage({ opened: params, index })] as const;
}

/** For those who don't know yet what to look for: collections, things to read, and the way to the search. */
export function ExplorePage() {
  const t = useTranslate();
  const { navigate } = useNavigation();
  const [index, setIndex] = usePageIndex();
  const page = useRef<ScrollView>(null);
  const turnTo = (index: number) => {
    setIndex(index);
    page.current?.scrollTo({ y: 0, animated: false });
  };
  useWalkthroughOnFocus('collections');
  useSetBarVisibility();
  return (
    <Page
      ref={page}
      hasSky
      header={
        <View paddingH="pagePad" paddingT="md" paddingB="lg" gap="lg">
          <Text type="pageHeader" color="$textPrimary" heading={1}>
            {t('navbar.explore_header')}
          </Text>
          <DummyExploreInput
            placeholder={t('shortcuts.placeholder')}
            navTo={() =>
              navigate('HomeStack', {
                screen: 'Searchbar',
                params: { autoFocus: true, addPopularBrands: true },
              })
            }
          />
          <SegmentedControl
            segments={[{ label: t('navbar.collections') }, { label: t('navbar.content') }]}
            index={index}
            onChangeIndex={turnTo}
          />
        </View>
      }
    >
      {index === 1 ? (
        <ContentPage />
      ) : (
        <CollectionPage
          navToFilterSearch={(params = {}) =>
            navigate('HomeStack', { screen: 'SearchbarCollection', params })
          }
        />
      )}
      <EmptySpace />
    </Page>
  );
}

/** Looks like the search field that it leads to. */
function DummyExploreInput({ placeholder, navTo }: { placeholder: string; navTo: () => void }) {
  return (
    <TouchableOpacity
      row
      centerV
      gap="md"
      paddingH="lg"
      br="br100"
      bg="$backgroundDefaultLight"
      shadow="sh10"
      onPress={navTo}
      style={{ minHeight: 48 }}
    >
      <Icon name="search" color="$iconPrimary" />
      <Text flex scale type="text70R" color="$textNeutral">
        {placeholder}
      </Text>
    </TouchableOpacity>
  );
}
