import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useMemo } from 'react';
import { ScrollView } from 'react-native';

import { useHeaderSettings } from '@/routing/headerOptions';
import { useTranslate } from '@/language/useTranslate';
import { Loaded } from '@/design-system/loading/Loaded';
import { LoaderScreenComponent } from '@/design-system/loading/LoaderScreenComponent';
import { Page, pageWidth } from '@/design-system/page/Page';
import { SimpleModalFullScreen } from '@/design-system/dialogs/SimpleModalFullScreen';
import { TextBold } from '@/design-system/texts/TextBold';
import { useDisclose } from '@/design-system/dialogs/useDisclose';
import { useRefresh } from '@/design-system/loading/useRefresh';
import { Button } from '@/design-system/kit/Button';
import { Card } from '@/design-system/kit/Card';
import { Icon } from '@/design-system/kit/Icon';
import { StateScreen } from '@/design-system/loading/StateScreen';
import { Text } from '@/design-system/kit/Text';
import { simpleClick } from '@/server-access/reporting/clicks';

import type { BrandHit } from '../brands/brandFilters';
import { brandPageState, readBrand } from '../brands/brandPage';
import { useBrandRecord, useGetSingleBrandByName } from '../brands/brandQueries';
import { BrandDetails } from '../parts/BrandDetails';
import { BrandHeader } from '../parts/BrandHeader';
import { BrandStory } from '../parts/BrandStory';
import type { SearchRoutes } from '../routes';

type BrandProfileProps = NativeStackScreenProps<SearchRoutes['HomeStack'], 'BrandProfile'>;

const loader = <LoaderScreenComponent loading mKey="brands" duration={3000} />;

/** A brand's page, with facts from the catalogue, the brand's own profile and a link to its products. */
export function BrandProfile({ navigation, route }: BrandProfileProps) {
  const t = useTranslate();
  const given = useMemo(() => readBrand(route.params.item), [route.params.item]);
  const record = useBrandRecord(given);
  if (!given?.brand) return null;
  return (
    <Loaded
      size="screen"
      query={record}
      skeleton={loader}
      empty={<StateScreen title={t('footers.brands.searchZero')} />}
    >
      {(item) => <KnownBrand item={item} navigation={navigation} />}
    </Loaded>
  );
}

interface KnownBrandProps extends Pick<BrandProfileProps, 'navigation'> {
  item: Partial<BrandHit>;
}

function KnownBrand({ item, navigation }: KnownBrandProps) {
  const t = useTranslate();
  const name = item.brand ?? '';
  const profile = useGetSingleBrandByName(name);
  const refresh = useRefresh(profile);
  const explanation = useDisclose();
  useHeaderSettings(
    useMemo(() => ({ title: name }), [name]),
    navigation,
  );
  if (profile.isLoading && !profile.failureReason) return loader;

  const state = brandPageState(item, profile.data);
  const seeAll = () => {
    const params = { query: name, fromSearchbar: true, disable: ['skinType', 'sub_group'] } as const;
    navigation.navigate('Searchbar', params);
    simpleClick(`${name}_seeAllProducts`);
  };
  return (
    <Page isUnderHeader refresh={refresh}>
      <BrandHeader state={state} onVerifiedPress={explanation.onOpen} />
      {state.tagline && (
        <Card marginH="pagePad" centerH gap="md">
          <Icon name="quote_left" size={22} color="$iconPrimary" />
          <Text type="text65R" italic center>
            {state.tagline}
          </Text>
          <BrandStory sections={state.sections} />
        </Card>
      )}
      <BrandDetails state={state} />
      <Button selfCenter label={t('brandProfiles.seeAll')} onPress={seeAll} />
      <SimpleModalFullScreen
        use_t
        header="brandProfiles.explanationQ"
        isOpen={explanation.isOpen}
        onClose={explanation.onClose}
      >
        <ScrollView tabIndex={0} contentContainerStyle={explanationStyle}>
          <TextBold lineHeight={25} text={t('brandProfiles.explanationTxt')} />
        </ScrollView>
      </SimpleModalFullScreen>
    </Page>
  );
}

const explanationStyle = { padding: 12, width: '100%', maxWidth: pageWidth, alignSelf: 'center' } as const;
