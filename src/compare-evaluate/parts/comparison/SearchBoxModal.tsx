import { useState } from 'react';

import { useTranslate } from '@/app-shell/language/useTranslate';
import { SimpleModalFullScreen } from '@/design-system/components/SimpleModalFullScreen';
import { Button } from '@/design-system/kit/Button';

import { AddProduct, type AddProductMode } from '../../AddProduct';
import { useCompareContext } from '../../compareContext';

/** Finds another product for the comparison. */
export function SearchBoxModal() {
  const t = useTranslate();
  const { isAdding, setAdding, chooseItem, scanProduct } = useCompareContext((state) => state);
  const [mode, setMode] = useState<AddProductMode>('select');
  const close = () => {
    setMode('select');
    setAdding(false);
  };
  return (
    <>
      <Button flex label={t('compareScreen.modalTitleN')} onPress={() => setAdding(true)} />
      <SimpleModalFullScreen hasPage isOpen={isAdding} onClose={close} label={t('compareScreen.modalTitleN')}>
        <AddProduct
          mode={mode}
          setMode={setMode}
          getProduct={(product) => {
            close();
            chooseItem(product);
          }}
          addScan={(photographed) => {
            close();
            void scanProduct(photographed);
          }}
        />
      </SimpleModalFullScreen>
    </>
  );
}
