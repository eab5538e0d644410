import { useState } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { SimpleModalFullScreen } from '@/design-system/dialogs/SimpleModalFullScreen';
import { Button } from '@/design-system/kit/Button';
import { SearchboxBrands } from '@/product-search/brands/SearchboxBrands';

import { useStore } from '../addProductContext';
import { isLongEnough, Pack, SearchRow, SingleInput, usePageTexts } from './formParts';
import type { FormPageProps } from './FormScreen';
import { Slide } from './Slide';

/** The brand is looked for in the catalogue; one that isn't there can be typed. */
export function BrandPage({ onNext }: FormPageProps) {
  const t = useTranslate();
  const { label, helper } = usePageTexts('brand');
  const brand = useStore((state) => state.product.brand);
  const setProduct = useStore((state) => state.setProduct);
  const [isManual, setManual] = useState(false);
  const [isSearching, setSearching] = useState(true);
  const [isReopened, setReopened] = useState(false);
  return (
    <Slide title={label} explanation={helper} isValid={isLongEnough(brand)} onNext={onNext}>
      <Pack />
      {isManual ? (
        <>
          <SingleInput
            value={brand}
            // A typed brand has no record: that of a brand picked before would be wrong.
            onChange={(brand) => setProduct({ brand, brand_details: null })}
            label={label}
          />
          <Button
            ghost
            selfCenter
            label={t('addScreen.form.brand.switch1')}
            onPress={() => setManual(false)}
          />
        </>
      ) : (
        <>
          <SearchRow
            text={brand ?? t('addScreen.form.select', { dimension: t('brand') })}
            isChosen={!!brand}
            onPress={() => {
              setReopened(true);
              setSearching(true);
            }}
          />
          {isReopened && (
            <Button
              ghost
              selfCenter
              label={t('addScreen.form.brand.switch2')}
              onPress={() => setManual(true)}
            />
          )}
        </>
      )}
      <SimpleModalFullScreen hasPage isOpen={isSearching} onClose={() => setSearching(false)} header={label}>
        <SearchboxBrands
          initialBrand={brand ?? ''}
          goTo={({ id, brand: found }) => {
            setSearching(false);
            setProduct({ brand: found ?? null, brand_details: id });
          }}
        />
      </SimpleModalFullScreen>
    </Slide>
  );
}
