import { NavigationContainer } from '@react-navigation/native';
import { QueryClientProvider } from '@tanstack/react-query';
import { useState } from 'react';

import { useDisclose } from '@/design-system/dialogs/useDisclose';
import { Example } from '@/design-system/gallery/Example';
import type { GalleryPage } from '@/design-system/gallery/GalleryPage';
import { Button } from '@/design-system/kit/Button';
import type { CatalogueProduct } from '@/product-knowledge/catalogueProduct';
import { AddProductsToMultipleLists } from '@/saved-products/AddProductsToMultipleLists';
import { savedListsKey, savedProductsKey } from '@/saved-products/savedCache';
import type { SavedList } from '@/server-access/endpoints/savedProducts';
import { queryClient } from '@/server-access/queryClient';

import { ProductPreview } from '../ProductPreview';
import { SaveOrNavigate } from '../SaveOrNavigate';
import { productPicture } from './exampleProducts';

const lists: SavedList[] = [
  'bookmarked',
  'shelf',
  'reviewed',
  'for the long journey to the sea in summer',
].map((listName, index) => ({ id: index + 1, listName }));

const product: CatalogueProduct = {
  id: 30,
  brand: 'Almendral',
  name: 'Protector solar facial invisible de muy alta protección SPF 50+ con ácido hialurónico',
  image_list_link: productPicture(30),
  super_group: 'suncare',
  sub_group: 'face sun protection',
  normal: 0.85,
  efficiency: 0.72,
  concern_hyperpigmentation: 0.97,
  concern_wrinkles: 0.86,
};

const ignore = () => undefined;

function SavingProducts() {
  useState(() => {
    queryClient.setQueryData(savedListsKey, lists);
    queryClient.setQueryData(savedProductsKey, [
      { id: 1, product_details: product, saved_lists: lists.slice(1) },
    ]);
  });
  const preview = useDisclose();
  const empty = useDisclose();
  const states = [[], lists.slice(1)].map((savedLists) => ({
    savedLists,
    product_id: savedLists.length ? 1 : undefined,
    product_details: product,
  }));
  return (
    <QueryClientProvider client={queryClient}>
      <NavigationContainer documentTitle={{ enabled: false }}>
        <Example name="Heart, pill and button; not saved, then saved" row>
          {states.map((state) => (
            <AddProductsToMultipleLists key={state.savedLists.length} {...state} />
          ))}
          {states.map((state) => (
            <AddProductsToMultipleLists key={state.savedLists.length} {...state} saveButton />
          ))}
          {states.map((state) => (
            <AddProductsToMultipleLists key={state.savedLists.length} {...state} showButton />
          ))}
        </Example>
        <Example name="Below a preview">
          <SaveOrNavigate product_details={product} navigateToProduct={ignore} />
        </Example>
        <Example name="Preview" row>
          <Button label="Of a product" onPress={preview.onOpen} />
          <Button label="While none is chosen" outline onPress={empty.onOpen} />
        </Example>
        <ProductPreview item={product} isOpen={preview.isOpen} onClose={preview.onClose} />
        <ProductPreview isOpen={empty.isOpen} onClose={empty.onClose} />
      </NavigationContainer>
    </QueryClientProvider>
  );
}

export const savingProducts: GalleryPage = { title: 'Saving products', Examples: SavingProducts };
