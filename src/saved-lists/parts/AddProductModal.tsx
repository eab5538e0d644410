import { StackActions, useNavigation } from '@react-navigation/native';

import { useTranslate } from '@/language/useTranslate';
import { ActionBar } from '@/design-system/page/ActionBar';
import { ActionSheet } from '@/design-system/dialogs/ActionSheet';
import { SimpleModalFullScreen } from '@/design-system/dialogs/SimpleModalFullScreen';
import { useDisclose } from '@/design-system/dialogs/useDisclose';
import { Button } from '@/design-system/kit/Button';
import { showAlert } from '@/design-system/overlays/showAlert';
import type { CatalogueProduct } from '@/product-knowledge/catalogueProduct';
import { SearchboxProductSimple } from '@/product-search/SearchboxProductSimple';
import type { SavedList } from '@/server-access/endpoints/savedProducts';
import { generateMockData } from '@/saved-products/generateMockData';
import { useAddProductToList } from '@/saved-products/productWrites';
import { useGetSavedProductIDs, useGetSavedProductsPerList } from '@/saved-products/queries';

/** Puts products of the catalogue on a list; products for the shelf can also be photographed. */
export function AddProductModal({ currentList }: { currentList: SavedList }) {
  const t = useTranslate();
  const navigation = useNavigation();
  const ways = useDisclose();
  const search = useDisclose();
  const saved = useGetSavedProductIDs();
  const { id, listName } = currentList;
  const onThisList = useGetSavedProductsPerList(listName);
  const { mutate: add } = useAddProductToList();

  const scanShelf = () => {
    const params = { screen: 'BulkProductAnalyzer', params: { fromShelf: true } };
    navigation.dispatch(StackActions.push('HomeStack', params));
  };
  const choose = (product: CatalogueProduct) => {
    if (onThisList?.includes(product.id)) return showAlert(t('productAlreadyAdded', { listName }));
    search.onClose();
    add({
      data: { product_details: product.id, product_scan: null, saved_lists: id },
      mock: generateMockData({ type: 'savedProducts', item_details: product, currentList }),
    });
  };
  return (
    <ActionBar>
      <Button
        flex
        icon="plus"
        label={t('addProduct')}
        aria-haspopup="dialog"
        onPress={listName === 'shelf' ? ways.onOpen : search.onOpen}
      />
      <ActionSheet
        isOpen={ways.isOpen}
        onClose={ways.onClose}
        title={t('select')}
        actions={[
          { label: t('scanShelf'), icon: 'camera', onPress: scanShelf },
          { label: t('homeShortcuts.search'), icon: 'search', onPress: search.onOpen },
          { label: t('cancel'), icon: 'close' },
        ]}
      />
      <SimpleModalFullScreen isOpen={search.isOpen} onClose={search.onClose} header={t('addProduct')} hasPage>
        <SearchboxProductSimple savedProductIDs={saved} onPressFn={choose} />
      </SimpleModalFullScreen>
    </ActionBar>
  );
}
