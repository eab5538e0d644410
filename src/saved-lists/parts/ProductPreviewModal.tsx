import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { ActionBar } from '@/design-system/page/ActionBar';
import { DeleteButton } from '@/design-system/dialogs/DeleteButton';
import { Page } from '@/design-system/page/Page';
import { SimpleModalFullScreen } from '@/design-system/dialogs/SimpleModalFullScreen';
import { Button } from '@/design-system/kit/Button';
import { Card } from '@/design-system/kit/Card';
import { View } from '@/design-system/kit/View';
import { AddedEdited } from '@/design-system/texts/AddedEdited';
import { ProductCardLarge } from '@/product-cards/ProductCardLarge';
import type { SavedItem } from '@/server-access/endpoints/savedProducts';
import { formatDateToFull } from '@/language/dates';
import { AddProductsToMultipleLists } from '@/saved-products/AddProductsToMultipleLists';
import { useDeleteProductFomList } from '@/saved-products/productWrites';
import { dropNotes } from '@/saved-products/saveNotes';

import { AddToRoutineNavigateButtons } from './AddToRoutineNavigateButtons';
import { BinaryData } from './BinaryData';
import { ExpirationReminder } from './ExpirationReminder';
import { PersonalNote } from './PersonalNote';
import { useEditedProduct } from './useEditedProduct';

interface ProductPreviewModalProps {
  /** The id of the saved product. */
  item: number;
  onClose: (isChanged: boolean) => void;
}

const Wrapper = ({ children }: { children: ReactNode }) => (
  <Card gap="lg" marginH="pagePad">
    {children}
  </Card>
);

const dateOf = (moment?: string) => moment && formatDateToFull(moment);

/** What the user has noted about a saved product. Closing it saves. */
export function ProductPreviewModal({ item, onClose }: ProductPreviewModalProps) {
  const t = useTranslate();
  const navigation = useNavigation();
  const { product, keepTrack, change, keep, switchKeepTrack, save } = useEditedProduct(item);
  const { mutate: remove } = useDeleteProductFomList();
  if (!product) return null;

  // The catalogue may no longer have the product, but the user's notes about it stay.
  const details = product.product_details;
  const { image_main_link: image, brand, name } = details ?? {};
  const { id, isScan = false, saved_lists, createdAt, updatedAt } = product;
  const saveAndClose = () => onClose(save());
  const openDetails = (item: SavedItem) => {
    navigation.navigate('ExploreStack', {
      screen: 'ProductDetails',
      params: { mode: isScan ? 'scan' : 'getFull', item },
    });
  };
  const deleteProduct = () => {
    dropNotes(id);
    remove(id);
    onClose(true);
  };
  return (
    <SimpleModalFullScreen isOpen hasPage label={name ?? 'Name'} onClose={saveAndClose}>
      <Page
        keyboardShouldPersistTaps="handled"
        footer={
          <ActionBar>
            <View flex gap="md">
              <View row centerV gap="md">
                <DeleteButton
                  withLabel
                  size="medium"
                  title="globalModals.deleteProduct.title"
                  body="globalModals.deleteProduct.body"
                  deleteFn={deleteProduct}
                />
                <Button flex label={t('save')} onPress={saveAndClose} />
              </View>
              <AddedEdited createdAt={dateOf(createdAt)} updatedAt={dateOf(updatedAt)} />
            </View>
          </ActionBar>
        }
      >
        <Wrapper>
          <ProductCardLarge image={image} brand={brand ?? 'Brand'} name={name ?? 'Name'} product={details} />
          {details && (
            <>
              <AddProductsToMultipleLists
                saveButton
                savedLists={saved_lists ?? []}
                product_id={id}
                product_details={details}
                isScan={isScan}
              />
              <AddToRoutineNavigateButtons
                product={details}
                isScan={isScan}
                close={saveAndClose}
                navigateToProduct={() => openDetails(details)}
              />
            </>
          )}
        </Wrapper>
        <Wrapper>
          <BinaryData text={t('Keep track of expiration')} binary={keepTrack} onChange={switchKeepTrack} />
          {(keepTrack || product.in_use) && (
            <ExpirationReminder product={product} change={change} keep={keep} />
          )}
        </Wrapper>
        <Wrapper>
          <PersonalNote
            note={product.personal_note ?? ''}
            onChange={(personal_note) => change({ personal_note })}
          />
        </Wrapper>
      </Page>
    </SimpleModalFullScreen>
  );
}
