import { useTranslate } from '@/language/useTranslate';
import { SimpleModalFullScreen } from '@/design-system/dialogs/SimpleModalFullScreen';
import { useDisclose } from '@/design-system/dialogs/useDisclose';
import { PickerInputValue } from '@/product-search/pickers/PickerInput';
import type { BrandHit } from '@/product-search/brands/brandFilters';
import { SearchboxBrands } from '@/product-search/brands/SearchboxBrands';

interface BrandMistakeProps {
  brand: string;
  changeBrand: (brand: BrandHit) => void;
}

/** Corrects a product's brand, which is chosen from the catalogue. */
export function BrandMistake({ brand, changeBrand }: BrandMistakeProps) {
  const t = useTranslate();
  const search = useDisclose();
  const title = t('modals.brand');
  return (
    <>
      <PickerInputValue title={title} value={brand} onPress={search.onOpen} />
      <SimpleModalFullScreen hasPage isOpen={search.isOpen} onClose={search.onClose} header={title}>
        <SearchboxBrands
          goTo={(chosen) => {
            changeBrand(chosen);
            search.onClose();
          }}
        />
      </SimpleModalFullScreen>
    </>
  );
}
