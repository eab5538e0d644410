import { useEffect, useRef, useState } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { userDetails } from '@/account/userDetails';
import { AddProduct, type AddProductMode, type AddProductProps } from '@/product-picker/AddProduct';
import { LoadingVelora } from '@/design-system/loading/LoadingVelora';
import { SimpleModalFullScreen } from '@/design-system/dialogs/SimpleModalFullScreen';
import { analyzeIngredients } from '@/product-scanning/analyzeIngredients';
import { forSameAccount } from '@/server-access/accountScope';

import type { Candidate } from '../routineTemplateStore';

interface AddProductModalWrapperProps {
  isOpen: boolean;
  onClose: () => void;
  onAddProduct: (product: Candidate) => void;
}

/** Finds a product that the user already has; of a photographed one the ingredients are analysed first. */
export function AddProductModalWrapper({ isOpen, onClose, onAddProduct }: AddProductModalWrapperProps) {
  const t = useTranslate();
  const [mode, setMode] = useState<AddProductMode>('select');
  const [isBusy, setBusy] = useState(false);
  const awaited = useRef<Promise<unknown>>(undefined);
  useEffect(() => () => void (awaited.current = undefined), []);

  const close = () => {
    awaited.current = undefined;
    setBusy(false);
    setMode('select');
    onClose();
  };
  const add = (product: Candidate) => {
    close();
    onAddProduct(product);
  };
  const addScan: AddProductProps['addScan'] = async ({ name, photo, ingredients, category }) => {
    const { user_strapi_id } = userDetails.getState();
    const known = { name, brand: t('routineTemplate.routineTemplate') };
    setBusy(true);
    const analysis = forSameAccount(
      analyzeIngredients(ingredients, category, user_strapi_id, 'saveScan', known),
    );
    awaited.current = analysis;
    const scan = await analysis;
    // Ignores an outdated analysis: the user may have closed the dialog, and filled the step with something else.
    if (awaited.current !== analysis) return;
    if (scan)
      add({ ...scan, ...known, image_thumbnail_link: photo, image_list_link: photo, image_main_link: photo });
    else close();
  };
  return (
    <SimpleModalFullScreen hasPage isOpen={isOpen} onClose={close} header={t('addProduct')}>
      <AddProduct mode={mode} setMode={setMode} getProduct={add} addScan={addScan} />
      {isBusy && <LoadingVelora />}
    </SimpleModalFullScreen>
  );
}
