import { useCallback, useEffect, useRef } from 'react';

import { t } from '@/language/t';
import { showAlert } from '@/design-system/overlays/showAlert';
import { View } from '@/design-system/kit/View';
import type { CatalogueProduct } from '@/product-knowledge/catalogueProduct';
import { BarcodeComponent } from '@/product-scanning/BarcodeComponent';
import type { BarcodeResult } from '@/product-scanning/barcodeQuery';

interface BarcodeSearchProps {
  addBarcodeResult: (product: CatalogueProduct) => void;
  closeBarcode: () => void;
}

/** Closes with the first code, whether that leads to a product or not. */
export function BarcodeSearch(props: BarcodeSearchProps) {
  const latest = useRef(props);
  useEffect(() => void (latest.current = props));
  const answer = useCallback((_ean: string, result: BarcodeResult) => {
    const { addBarcodeResult, closeBarcode } = latest.current;
    closeBarcode();
    const product = result === 'nada' ? null : result.product_details;
    if (product) addBarcodeResult(product);
    else showAlert(t('controls.messages.productNotFound'));
  }, []);
  return (
    <View padding="pagePad">
      <BarcodeComponent mode="compareProducts" getEAN={answer} />
    </View>
  );
}
