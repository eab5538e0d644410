import { useTranslate } from '@/language/useTranslate';
import { ActionBar } from '@/design-system/page/ActionBar';
import { Button } from '@/design-system/kit/Button';
import { View } from '@/design-system/kit/View';
import { SearchboxProductSimple } from '@/product-search/SearchboxProductSimple';
import { useGetSavedProductIDs } from '@/saved-products/queries';
import type { SavedItem } from '@/server-access/endpoints/savedProducts';

import { BarcodeSearch } from './parts/BarcodeSearch';
import { FromScan, type FromScanProps } from './parts/FromScan';
import { FromShelf } from './parts/FromShelf';
import { SourceSelect } from './parts/SourceSelect';

export type { PhotographedProduct } from './parts/FromScan';

/** The way to find a product, or `select` for the choice between the ways; `list_` is followed by the list's name. */
export type AddProductMode = 'select' | 'barcode' | 'search' | 'scan' | `list_${string}`;

export interface AddProductProps {
  mode: AddProductMode;
  setMode: (mode: AddProductMode) => void;
  /** Called with the product that was found; the caller then closes the picker, or sets its mode back. */
  getProduct: (product: SavedItem) => void;
  /** Called with a product of which only the ingredient list was photographed. Without it that way isn't offered. */
  addScan?: FromScanProps['getProduct'];
}

/** Finds one product: by its barcode, by its name, by its ingredient list, or on the user's lists. */
export function AddProduct(props: AddProductProps) {
  const t = useTranslate();
  const { mode, setMode, addScan } = props;
  if (mode === 'select') return <SourceSelect setMode={setMode} addScan={addScan !== undefined} />;
  return (
    <View flex>
      <View flex>
        <Source {...props} />
      </View>
      <ActionBar>
        <Button flex outline label={t('goBack')} onPress={() => setMode('select')} />
      </ActionBar>
    </View>
  );
}

function Source({ mode, setMode, getProduct, addScan }: AddProductProps) {
  const saved = useGetSavedProductIDs();
  if (mode === 'barcode') {
    return <BarcodeSearch addBarcodeResult={getProduct} closeBarcode={() => setMode('select')} />;
  }
  if (mode === 'search') return <SearchboxProductSimple savedProductIDs={saved} onPressFn={getProduct} />;
  if (mode === 'scan') return addScan && <FromScan getProduct={addScan} />;
  return <FromShelf listName={mode.replace('list_', '')} addProduct={getProduct} />;
}
