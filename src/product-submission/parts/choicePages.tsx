import type { ComponentType } from 'react';

import {
  CategoriesPickerSingle,
  ConsistencyPickerSingle,
  CountryPickerSingle,
} from '@/product-search/pickers/singlePickers';

import { useStore } from '../addProductContext';
import { Pack, usePageTexts } from './formParts';
import type { FormPageProps } from './FormScreen';
import { Slide } from './Slide';

type Picker = ComponentType<{ item: string; onChange: (item: string) => void; isLarge: boolean }>;

/** A page of the form on which the answer is chosen from a list. */
const choicePage = (field: 'category' | 'consistency' | 'country', FieldPicker: Picker) =>
  function ChoicePage({ onNext }: FormPageProps) {
    const { label, helper } = usePageTexts(field);
    const value = useStore((state) => state.product[field]);
    const setProduct = useStore((state) => state.setProduct);
    return (
      <Slide title={label} explanation={helper} isValid={!!value} onNext={onNext}>
        <Pack />
        <FieldPicker isLarge item={value ?? ''} onChange={(item) => item && setProduct({ [field]: item })} />
      </Slide>
    );
  };

export const CategoryPage = choicePage('category', CategoriesPickerSingle);
export const ConsistencyPage = choicePage('consistency', ConsistencyPickerSingle);
export const CountryPage = choicePage('country', CountryPickerSingle);
