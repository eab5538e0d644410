import { useNavigation } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useRef } from 'react';

import { Page } from '@/design-system/page/Page';
import type { CatalogueProduct } from '@/product-knowledge/catalogueProduct';
import { useAddProductToDefaultList } from '@/saved-products/useAddProductToDefaultList';
import { useWalkthroughOnFocus } from '@/tours/useWalkthroughOnFocus';

import { AddToShelf } from '../parts/AddToShelf';
import { OnboardingShelfRow, ShelfResults } from '../parts/OnboardingShelfRow';
import type { OnboardingRoutes } from '../routes';

type Props = NativeStackScreenProps<OnboardingRoutes['HomeStack'], 'OnboardingShelfScreen'>;

/** Lets the user rebuild the shelf at home in the app, one product after the other. */
export function OnboardingShelfScreen({ route }: Props) {
  const navigation = useNavigation();
  const addToShelf = useAddProductToDefaultList('shelf');
  const added = useRef(new Set<number>());
  useWalkthroughOnFocus('ingredient_analyzer');

  const add = (product: CatalogueProduct) => {
    if (added.current.has(product.id)) return;
    added.current.add(product.id);
    // A product that the server refused can be added again.
    void addToShelf(product).then((isAdded) => isAdded || added.current.delete(product.id));
    navigation.navigate('ExploreStack', {
      screen: 'ProductDetails',
      params: { item: product, from_onboarding: true },
    });
  };
  return (
    <Page footer={<ShelfResults isWanted={route.params?.fromShelf === true} />}>
      <AddToShelf onAdd={add} />
      <OnboardingShelfRow modifyRef={(id) => added.current.delete(id)} />
    </Page>
  );
}
