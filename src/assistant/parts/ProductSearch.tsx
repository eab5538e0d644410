import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { Loaded } from '@/design-system/loading/Loaded';
import { Spinner } from '@/design-system/loading/Spinner';
import { Button } from '@/design-system/kit/Button';
import { Card } from '@/design-system/kit/Card';
import { showAlert } from '@/design-system/overlays/showAlert';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { useTranslate } from '@/language/useTranslate';
import { ProductCardHorizontalNew } from '@/product-cards/ProductCardHorizontalNew';
import { ProductPreview } from '@/product-cards/ProductPreview';
import { useMatchScore } from '@/product-match/useProductMatch';
import type { SearchHit } from '@/product-search/queries';

import { useSuggestedProducts } from '../suggestedProducts';
import { words } from '../words';

/** The products of the catalogue that match an answer; nothing is drawn when there are none. */
export function ProductSearch({ filters }: { filters: object }) {
  const t = useTranslate();
  const navigation = useNavigation();
  const { query, search } = useSuggestedProducts(filters);
  const scoreOf = useMatchScore();
  const [chosen, setChosen] = useState<SearchHit>();
  if (query.data?.length === 0) return null;

  const showAll = () => {
    navigation.goBack();
    navigation.navigate('HomeStack', { screen: 'Searchbar', params: search });
  };
  const ask = () =>
    showAlert(
      t('faceScanner.results.search_products'),
      t('faceScanner.results.search_products_description'),
      [
        { text: t('cancel'), style: 'cancel' },
        { text: t('yes'), onPress: showAll },
      ],
    );
  return (
    <View gap="md">
      <Text type="text80R" color="$textPrimary" center heading={2}>
        {t(words.products)}
      </Text>
      <Loaded
        query={query}
        skeleton={
          <Card center style={{ height: 192 }}>
            <Spinner />
          </Card>
        }
      >
        {(products) => (
          <Card padding={0} hidden>
            {products.map((product, place) => (
              <View key={product.id}>
                {place > 0 && <View bg="$outlineDefault" marginL="lg" style={{ height: 1 }} />}
                <ProductCardHorizontalNew
                  disableMargin
                  image={product.image_thumbnail_link}
                  brand={product.brand}
                  name={product.name}
                  overAllScore={scoreOf(product)}
                  onPress={() => setChosen(product)}
                />
              </View>
            ))}
          </Card>
        )}
      </Loaded>
      <Button ghost selfCenter size="small" label={t('seeAll')} onPress={ask} />
      <ProductPreview item={chosen} isOpen={Boolean(chosen)} onClose={() => setChosen(undefined)} />
    </View>
  );
}
