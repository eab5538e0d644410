import { useNavigation } from '@react-navigation/native';

import { useTranslate } from '@/language/useTranslate';
import { EmptySpace } from '@/design-system/components/EmptySpace';
import { Page } from '@/design-system/components/Page';
import { Icon } from '@/design-system/kit/Icon';
import { Text } from '@/design-system/kit/Text';
import { TouchableOpacity } from '@/design-system/kit/TouchableOpacity';
import { View } from '@/design-system/kit/View';
import { useWalkthroughOnFocus } from '@/tours/useWalkthroughOnFocus';
import { useSetBarVisibility } from '@/platform/navigation-bar/useSetBarVisibility';

import { CollectionPage } from '../parts/CollectionPage';

/** For those who don't know yet what to look for: collections, and the way to the search. */
export function ExplorePage() {
  const t = useTranslate();
  const { navigate } = useNavigation();
  useWalkthroughOnFocus('collections');
  useSetBarVisibility();
  return (
    <Page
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
        </View>
      }
    >
      <CollectionPage
        navToFilterSearch={(params = {}) => navigate('HomeStack', { screen: 'SearchbarCollection', params })}
      />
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
