import { useNavigation } from '@react-navigation/native';

import { useTranslate } from '@/language/useTranslate';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { usePriceString } from '@/product-cards/priceText';

import { useDetailsRequest } from '../detailsRequest';
import { useStore } from '../resultsContext';
import { useGetTopCard } from '../selectors';
import { BrandComponent } from './BrandComponent';
import { ProductCardResults } from './ProductCardResults';

/** What the product is: brand, name, picture, description and figures. */
export function TopCard({ isFaceCare }: { isFaceCare: boolean }) {
  const t = useTranslate();
  const navigation = useNavigation();
  const { product_id, price, mini_description, from_user, consistency, ...product } = useGetTopCard();
  const name = product.name || t('modals.name');
  const { isUnknown } = useDetailsRequest();
  // Scans have no reviews and offers: their ids would open those of another product.
  const isScan = useStore(({ source }) => source === 'scan');
  const description = isFaceCare && (mini_description || isUnknown) ? mini_description : name;
  const open = (screen: 'AffiliateScreen' | 'ReviewsScreen') => () =>
    navigation.navigate('ExploreStack', { screen, params: { product_id } });
  return (
    <View centerH gap="md" marginT="lg">
      <BrandComponent />
      <Text type="text60BO" color="$textPrimary" center selectable heading={2} style={{ maxWidth: '100%' }}>
        {name}
      </Text>
      {from_user && (
        <Text type="text90L" italic color="$textNeutralLight">
          {t('from_user')}
        </Text>
      )}
      <ProductCardResults
        mini_description={description ?? ''}
        price={usePriceString(price)}
        consistency={consistency}
        product_id={isScan ? undefined : product_id}
        handleReviewClick={open('ReviewsScreen')}
        handleAffiliateClick={open('AffiliateScreen')}
      />
    </View>
  );
}
