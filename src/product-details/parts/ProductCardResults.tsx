import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';

import { useTranslate } from '@/language/useTranslate';
import { CacheImage } from '@/design-system/pictures/CacheImage';
import { Loaded } from '@/design-system/loading/Loaded';
import { TextBold } from '@/design-system/texts/TextBold';
import { isValidImageSource } from '@/design-system/pictures/useShownPicture';
import { Icon } from '@/design-system/kit/Icon';
import { TouchableOpacity } from '@/design-system/kit/TouchableOpacity';
import { View } from '@/design-system/kit/View';
import { TextLineSkeleton } from '@/design-system/skeletons/blocks';
import { useScreenMetrics } from '@/platform/device/screen';

import { useDetailsRequest } from '../detailsRequest';
import { useStore } from '../resultsContext';
import { useGetProductImages } from '../selectors';
import { ProductStatistics } from './ProductStatistics';

interface ProductCardResultsProps {
  mini_description: string;
  price: string | undefined;
  consistency: string | null | undefined;
  product_id: number | undefined;
  handleReviewClick: () => void;
  handleAffiliateClick: () => void;
}

/** The product's picture and description, with its price, rating and consistency below. */
export function ProductCardResults({
  mini_description,
  handleAffiliateClick,
  ...statistics
}: ProductCardResultsProps) {
  return (
    <View rounded bg="$backgroundDefaultLight" padding="md" style={styles.card}>
      <View row centerV gap="sm" style={styles.summary}>
        <ProductCardResultsImage />
        <View flex>
          <Description text={mini_description} />
        </View>
      </View>
      <ProductStatistics {...statistics} handlePriceClick={handleAffiliateClick} />
    </View>
  );
}

function Description({ text }: { text: string }) {
  const { request } = useDetailsRequest();
  if (text) return <TextBold thinBold text={text} />;
  const blank = <TextLineSkeleton lines={3} />;
  return (
    <Loaded query={request} skeleton={blank} empty={blank}>
      {() => blank}
    </Loaded>
  );
}

/** The product's picture. The small one from the list is shown until the large one has loaded. */
export function ProductCardResultsImage() {
  const t = useTranslate();
  const navigation = useNavigation();
  const { main, hero } = useGetProductImages();
  const listed = useStore(({ product }) => product.image_list_link);
  const { w } = useScreenMetrics();
  const side = w(25);
  const picture = (
    <CacheImage
      source={main}
      placeholder={isValidImageSource(listed) ? { uri: listed } : undefined}
      placeholderContentFit="contain"
      contentFit="contain"
      style={{ width: side, height: side, borderRadius: 6 }}
    />
  );
  if (!isValidImageSource(hero)) return picture;
  const enlarge = () =>
    navigation.navigate('ExploreStack', {
      screen: 'PreviewPhotosScreen',
      params: { photos: [{ url: hero }] },
    });
  return (
    <TouchableOpacity aria-label={t('controls.enlargePhoto')} onPress={enlarge}>
      {picture}
      <View style={styles.corner}>
        <Icon name="expand" size={16} color="$iconGeneralLight" />
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  card: { alignSelf: 'stretch' },
  // Reserves six lines for the description, which loads later, so that the cards below don't jump.
  summary: { minHeight: 120 },
  corner: { position: 'absolute', bottom: 5, left: 5 },
});
