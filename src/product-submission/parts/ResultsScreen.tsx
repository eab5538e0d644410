import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet } from 'react-native';

import { useTranslate } from '@/language/useTranslate';
import { Loaded } from '@/design-system/loading/Loaded';
import { SwirlSeparator } from '@/design-system/page/SwirlSeparator';
import { tones } from '@/design-system/colors/tones';
import { WizardActions } from '@/design-system/page/WizardActions';
import { Button } from '@/design-system/kit/Button';
import { Card } from '@/design-system/kit/Card';
import { Icon } from '@/design-system/kit/Icon';
import { Image } from '@/design-system/kit/Image';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { ListItemSkeleton } from '@/design-system/skeletons/cards';
import { CandidateRow } from '@/product-cards/CandidateRow';
import { useProductSearch, type ProductMatch } from '@/product-scanning/searchProducts';

import { useStore } from '../addProductContext';

const mostMatches = 3;

/** Shows products of the catalogue that may be the one being added. Choosing one ends the submission. */
export function ResultsScreen() {
  const t = useTranslate();
  const { brand, name, photoFront } = useStore((state) => state.product);
  const setFlow = useStore((state) => state.setFlow);
  const matches = useProductSearch({ brand, name });
  const detected = `${brand ?? ''} ${name ?? ''}`.trim();
  const hasMatches = !!matches.data?.length;
  return (
    <>
      <ScrollView contentContainerStyle={styles.page}>
        {detected ? (
          <>
            <Card row centerV gap="lg" padding="lg">
              <Detected photo={photoFront} />
              <View flex gap="xs">
                <Text type="text80R" color="$textNeutral">
                  {t('addScreen.detectedName')}
                </Text>
                <Text type="text65M" heading={1}>
                  {detected}
                </Text>
              </View>
            </Card>
            <SwirlSeparator height={42} />
            <Loaded
              query={matches}
              skeleton={<ListItemSkeleton />}
              empty={<Nothing isDanger text={t('addScreen.noMatchingProducts')} />}
            >
              {(products) => (
                <>
                  <Text type="text50M" color="$textPrimary" center heading={2}>
                    {t('addScreen.isThisRightProduct')}
                  </Text>
                  {products.slice(0, mostMatches).map((product, place) => (
                    <ProductSimilarityCard key={product.id} product={product} isBest={place === 0} />
                  ))}
                </>
              )}
            </Loaded>
          </>
        ) : (
          <Nothing text={t('addScreen.noBarcodeMatch')} />
        )}
      </ScrollView>
      {(!detected || !matches.isPending) && (
        <WizardActions>
          <Button
            size="large"
            fullWidth
            outline={hasMatches ? '$textDanger' : undefined}
            label={t(hasMatches ? 'addScreen.btnManualNo' : 'addScreen.btnManual')}
            onPress={() => setFlow({ step: 'product' })}
          />
        </WizardActions>
      )}
    </>
  );
}

function ProductSimilarityCard({ product, isBest }: { product: ProductMatch; isBest: boolean }) {
  const t = useTranslate();
  const navigation = useNavigation();
  const link = useStore((state) => state.uploadProductLink);
  const label = t('addScreen.btnSelect');
  return (
    <Card gap="lg">
      <CandidateRow product={product} />
      <View row gap="md">
        <Button
          flex
          size="small"
          outline={!isBest}
          label={label}
          aria-label={`${label}: ${product.name}`}
          onPress={() => link(product)}
        />
        <Button
          flex
          ghost
          size="small"
          label={t('addScreen.btnSeeDetails')}
          onPress={() =>
            navigation.navigate('ExploreStack', {
              screen: 'ProductDetails',
              params: { item: product, mode: 'db' },
            })
          }
        />
      </View>
    </Card>
  );
}

/** The product as barcode or photo tell of it, to compare the matches with. */
function Detected({ photo }: { photo: string | null }) {
  const { ground, icon } = tones.primary;
  if (!photo) {
    return (
      <View center br="br100" bg={ground} style={styles.disc}>
        <Icon name="search" color={icon} />
      </View>
    );
  }
  return (
    <View>
      <Image source={photo} br="br40" contentFit="cover" style={styles.photo} />
      <View center br="br100" bg="violet30" style={styles.badge}>
        <Icon name="search" size={14} color="white" />
      </View>
    </View>
  );
}

function Nothing({ text, isDanger }: { text: string; isDanger?: boolean }) {
  return (
    <Card center gap="lg" padding="xl">
      <Image picture="emptyProduct" style={styles.picture} />
      <Text center color={isDanger ? '$textDanger' : '$textNeutralHeavy'} heading={isDanger ? undefined : 1}>
        {text}
      </Text>
    </Card>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: 16, paddingHorizontal: 12, paddingTop: 4, paddingBottom: 24 },
  disc: { width: 44, height: 44 },
  photo: { width: 56, height: 72 },
  badge: { position: 'absolute', right: -6, bottom: -6, width: 24, height: 24 },
  picture: { width: 160, height: 130 },
});
