import { useTranslate } from '@/language/useTranslate';
import { Button } from '@/design-system/kit/Button';
import { View } from '@/design-system/kit/View';
import { AddProductsToMultipleLists } from '@/saved-products/AddProductsToMultipleLists';
import { useSavedProduct } from '@/saved-products/queries';
import type { SavedItem } from '@/server-access/endpoints/savedProducts';

interface SaveOrNavigateProps {
  product_details: SavedItem;
  navigateToProduct: () => void;
}

const none: never[] = [];

/** What to do with a previewed product: open it, or put it on lists. */
export function SaveOrNavigate({ product_details, navigateToProduct }: SaveOrNavigateProps) {
  const t = useTranslate();
  const saved = useSavedProduct(product_details.id);
  return (
    <View row wrap right centerV gap="lg">
      <Button
        size="xSmall"
        icon="arrow_up"
        iconRight
        label={t('barcodeScreen.nav')}
        onPress={navigateToProduct}
        style={{ minHeight: 44, paddingHorizontal: 14 }}
      />
      <AddProductsToMultipleLists
        saveButton
        savedLists={saved?.saved_lists ?? none}
        product_details={product_details}
        product_id={saved?.id}
      />
    </View>
  );
}
