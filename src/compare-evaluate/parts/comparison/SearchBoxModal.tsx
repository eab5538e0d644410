import { useState } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { SimpleModalFullScreen } from '@/design-system/dialogs/SimpleModalFullScreen';
import { Button } from '@/design-system/kit/Button';
import { AddProduct, type AddProductMode } from '@/product-picker/AddProduct';
import { useWalkthrough } from '@/tours/useWalkthrough';

import { useCompareContext } from '../../compareContext';

interface SearchBoxModalProps {
  /** Whether another button is the main one, so that this one is only outlined. */
  isSecond: boolean;
}

/** Finds another product for the comparison. */
export function SearchBoxModal({ isSecond }: SearchBoxModalProps) {
  const t = useTranslate();
  const { items, list, isByLink, chooseItem, scanProduct } = useCompareContext((state) => state);
  // A new comparison is empty, so the search opens by itself.
  const [isOpen, setOpen] = useState(items.length === 0 && !list && !isByLink);
  // The tour of this screen comes first: a phone shows one dialog at a time.
  const hasTour = useWalkthrough(({ activeKey }) => activeKey !== null);
  const [mode, setMode] = useState<AddProductMode>('select');
  const close = () => {
    setMode('select');
    setOpen(false);
  };
  return (
    <>
      <Button flex outline={isSecond} label={t('compareScreen.modalTitleN')} onPress={() => setOpen(true)} />
      <SimpleModalFullScreen
        hasPage
        isOpen={isOpen && !hasTour}
        onClose={close}
        label={t('compareScreen.modalTitleN')}
      >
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
