import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet } from 'react-native';

import { useTranslate } from '@/language/useTranslate';
import { usePersonalizableData } from '@/account/userHooks';
import { ActionBar } from '@/design-system/page/ActionBar';
import { DeleteButton } from '@/design-system/dialogs/DeleteButton';
import { Thumbnail } from '@/design-system/pictures/Thumbnail';
import { Button } from '@/design-system/kit/Button';
import { Card } from '@/design-system/kit/Card';
import { Text } from '@/design-system/kit/Text';
import { TouchableOpacity } from '@/design-system/kit/TouchableOpacity';
import { View } from '@/design-system/kit/View';
import { useScreenMetrics } from '@/platform/device/screen';
import { WarningMark } from '@/product-cards/WarningMark';
import { useDeleteProductFomList } from '@/saved-products/productWrites';
import { useGetSavedProductsFromOneList } from '@/saved-products/queries';
import type { SavedItem, SavedProduct } from '@/server-access/endpoints/savedProducts';
import { simpleClick } from '@/server-access/reporting/clicks';

import { OnboardingCompatibilityDetector } from './OnboardingCompatibilityDetector';

/** The products on the shelf, and how many the user has said to own. */
function useShelf() {
  const { productData: products = [] } = useGetSavedProductsFromOneList('shelf');
  const total = usePersonalizableData().initial_shelf_size ?? 10;
  return { products: products ?? [], total, isComplete: (products?.length ?? 0) >= total };
}

interface OnboardingShelfRowProps {
  /** Called with the id of a product that the user takes off the shelf. */
  modifyRef: (id: number) => void;
}

export function OnboardingShelfRow({ modifyRef }: OnboardingShelfRowProps) {
  const t = useTranslate();
  const navigation = useNavigation();
  const { products, total, isComplete } = useShelf();
  const { mutate: deleteProduct } = useDeleteProductFomList();
  const count = products.length;
  if (count === 0) return null;

  const open = (item: SavedItem) =>
    navigation.navigate('ExploreStack', {
      screen: 'ProductDetails',
      params: { item, mode: item.isScan ? 'scan' : 'getFull', from_onboarding: false },
    });
  const compare = () => {
    simpleClick('compatibility_fromOnboarding');
    navigation.navigate('ProductListsStack', {
      screen: 'CompatibilityMatch',
      params: { products: products.flatMap(({ product_details }) => product_details ?? []) },
    });
  };
  return (
    <>
      <Card marginH="pagePad" gap="lg">
        <Text center type="text70M">
          {t('extendedOnboarding.compatibility.boxTitle', { count, total: Math.max(count, total) })}
        </Text>
        <ScrollView horizontal showsHorizontalScrollIndicator={false}>
          {products.map((product) => (
            <SimpleShelfCard
              key={product.id}
              item={product}
              onPress={open}
              onPressDelete={({ id }) => {
                modifyRef(id);
                deleteProduct(product.id);
              }}
            />
          ))}
        </ScrollView>
      </Card>
      <OnboardingCompatibilityDetector
        products={products}
        navToCompatibility={compare}
        shelfCompleted={isComplete}
      />
    </>
  );
}

interface SimpleShelfCardProps {
  item: SavedProduct;
  onPress: (product: SavedItem) => void;
  onPressDelete: (product: SavedItem) => void;
}

function SimpleShelfCard({ item, onPress, onPressDelete }: SimpleShelfCardProps) {
  const width = useScreenMetrics().w(25);
  const { product_details: product, product_scan: scan } = item;
  if (!product) return null;
  const name = scan ? scan.name || 'Scan' : product.name;
  return (
    <View centerH gap="sm" style={{ width }}>
      <TouchableOpacity
        centerH
        gap="sm"
        onPress={() => onPress({ ...product, saved_id: item.id })}
        style={{ width: width - 12 }}
      >
        <Thumbnail source={product.image_thumbnail_link} width={width / 2} />
        <Text center type="text90R" numberOfLines={1}>
          {name}
        </Text>
        <WarningMark center product={product} />
      </TouchableOpacity>
      <DeleteButton
        withLabel
        withIcon={false}
        size="xSmall"
        title="delete"
        thing={name}
        body="globalModals.deleteProductShelf.body"
        deleteFn={() => onPressDelete(product)}
        extraStyle={styles.bottom}
      />
    </View>
  );
}

// Names and warnings differ in height, but the buttons stand in one row.
const styles = StyleSheet.create({ bottom: { marginTop: 'auto' } });

/** The button for the evaluation of the whole shelf. Shown once the shelf is complete, or if `isWanted`. */
export function ShelfResults({ isWanted }: { isWanted: boolean }) {
  const t = useTranslate();
  const navigation = useNavigation();
  const { products, isComplete } = useShelf();
  if (products.length === 0 || !(isComplete || isWanted)) return null;

  const evaluate = () => {
    simpleClick('listSummary_fromOnboarding');
    navigation.navigate('ProductListsStack', {
      screen: 'ProductListEvaluation',
      params: { fromOnboarding: true },
    });
  };
  return (
    <ActionBar>
      <Button
        flex
        size="large"
        icon="sparkle"
        iconRight
        label={t('extendedOnboarding.shelfCompleted')}
        onPress={evaluate}
      />
    </ActionBar>
  );
}
