import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';

import { useTranslate } from '@/app-shell/language/useTranslate';
import { ActionBar } from '@/design-system/components/ActionBar';
import { DeleteButton } from '@/design-system/components/DeleteButton';
import { Page } from '@/design-system/components/Page';
import { SimpleModalFullScreen } from '@/design-system/components/SimpleModalFullScreen';
import { Button } from '@/design-system/kit/Button';
import { Card } from '@/design-system/kit/Card';
import { View } from '@/design-system/kit/View';
import { AddedEdited } from '@/home-profile/AddedEdited';
import { ProductCardLarge } from '@/product-cards/ProductCardLarge';
import { formatDateToFull } from '@/server-access/utilities/dates';

import { AddProductsToMultipleLists } from '../AddProductsToMultipleLists';
import { useDeleteProductFomList } from '../productWrites';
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
  const { product, keepTrack, change, switchKeepTrack, save } = useEditedProduct(item);
  const { mutate: remove } = useDeleteProductFomList();
  const details = product?.product_details;
  if (!product || !details) return null;

  const { id, isScan = false, saved_lists, createdAt, updatedAt } = product;
  const saveAndClose = () => onClose(save());
  const openDetails = () => {
    onClose(false);
    navigation.navigate('ExploreStack', {
      screen: 'ProductDetails',
      params: { mode: isScan ? 'scan' : 'getFull', item: details },
    });
  };
  const deleteProduct = () => {
    remove(id);
    onClose(true);
  };
  return (
    <SimpleModalFullScreen isOpen hasPage label={details.name ?? 'Name'} onClose={saveAndClose}>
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
          <ProductCardLarge
            image={details.image_main_link}
            brand={details.brand ?? 'Brand'}
            name={details.name ?? 'Name'}
          />
          <AddProductsToMultipleLists
            saveButton
            savedLists={saved_lists ?? []}
            product_id={id}
            product_details={details}
            isScan={isScan}
          />
          <AddToRoutineNavigateButtons product={details} isScan={isScan} navigateToProduct={openDetails} />
        </Wrapper>
        <Wrapper>
          <BinaryData text={t('Keep track of expiration')} binary={keepTrack} onChange={switchKeepTrack} />
          {(keepTrack || product.in_use) && <ExpirationReminder product={product} change={change} />}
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
