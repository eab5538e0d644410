import { useEffect, useEffectEvent } from 'react';

import { useDeleteImageFirebaseByLink } from '@/photos/usePhotoFiles';
import { readableText } from '@/language/readableText';
import { useTranslate } from '@/language/useTranslate';
import { ActionBar } from '@/design-system/page/ActionBar';
import { DeleteButton } from '@/design-system/dialogs/DeleteButton';
import { Page } from '@/design-system/page/Page';
import { Button } from '@/design-system/kit/Button';
import { Text } from '@/design-system/kit/Text';
import { TextField } from '@/design-system/fields/TextField';
import { View } from '@/design-system/kit/View';
import { inBackground } from '@/platform/crash-reports/inBackground';
import { useEntered } from '@/platform/storage/useEntered';
import { useUpdateScanProduct } from '@/product-scanning/productScans';
import { removeScanFrom, useRoutinesWithScan } from '@/routine-core/scanInRoutines';
import { useDeleteProductFomList } from '@/saved-products/productWrites';
import { useSavedProduct } from '@/saved-products/queries';

import { useStore } from '../../resultsContext';
import { words } from '../../words';
import { FrontImageBox } from './FrontImageBox';
import { scanPhotos, useFrontPhoto } from './useFrontPhoto';

interface ScanEditorProps {
  onAddToCatalog: () => void;
  onSaved: () => void;
  onDeleted: () => void;
}

const deleted = { publishedAt: null, front_photo: null, name: null, brand: null };

/** Edits the name, brand and picture of a scan. It counts as saved once the server has it. */
export function ScanEditor({ onAddToCatalog, onSaved, onDeleted }: ScanEditorProps) {
  const t = useTranslate();
  const id = useStore((state) => state.product_id);
  const { name, brand, scan_saved: isSaved } = useStore((state) => state.product);
  const editScanName = useStore((state) => state.editScanName);
  const editScanBrand = useStore((state) => state.editScanBrand);
  const saveThisScan = useStore((state) => state.saveThisScan);
  const [kept, keep] = useEntered(`scan-${id}`, { name, brand });
  const restore = useEffectEvent(() => {
    if (kept.name) editScanName(kept.name);
    if (kept.brand) editScanBrand(kept.brand);
  });
  useEffect(() => restore(), []);
  useEffect(() => keep({ name, brand }), [keep, name, brand]);
  const { photo, isUploading, takePhoto } = useFrontPhoto();
  const savedProduct = useSavedProduct(id, true)?.id;
  const update = useUpdateScanProduct(savedProduct !== undefined);
  const removeFromLists = useDeleteProductFomList();
  const routines = useRoutinesWithScan(id);
  const names = routines?.map(({ routineName }) => `“${routineName}”`).join(', ');
  const deletePhoto = useDeleteImageFirebaseByLink(scanPhotos);

  const save = () => {
    const publishedAt = isSaved ? undefined : new Date().toISOString();
    const data = { name, brand, front_photo: photo, ...(publishedAt && { publishedAt }) };
    const saved = () => {
      saveThisScan();
      onSaved();
    };
    update.mutate({ id, data }, { onSuccess: saved });
  };
  const remove = async () => {
    await update.mutateAsync({ id, data: deleted });
    if (photo) inBackground(deletePhoto(photo), 'The photo of a deleted scan stays');
    if (savedProduct !== undefined) removeFromLists.mutate(savedProduct);
    inBackground(removeScanFrom(routines ?? [], id), 'A deleted scan stays in a routine');
    onDeleted();
  };

  return (
    <Page
      keyboardShouldPersistTaps="handled"
      footer={
        <ActionBar>
          {isSaved && (
            <DeleteButton
              title="globalModals.deleteScan.title"
              body="globalModals.deleteScan.body"
              note={names && t(words.alsoInRoutines, { count: routines?.length, names })}
              isDisabled={update.isPending || !routines}
              deleteFn={() => inBackground(remove(), 'A scan was not deleted')}
            />
          )}
          <Button
            flex
            size="large"
            label={t('saveScanModal.saveScanBtn')}
            busy={isUploading || update.isPending}
            onPress={save}
          />
        </ActionBar>
      }
    >
      <View gap="lg" marginH="pagePad">
        <View row right>
          <Button ghost size="small" label={t('saveScanModal.view1.btn1')} onPress={onAddToCatalog} />
        </View>
        <Text type="text50M" color="$textPrimary" center heading={1}>
          {t('saveScanModal.view2.heading')}
        </Text>
        <Text center>{t('saveScanModal.view2.body')}</Text>
        <FrontImageBox
          text={t('saveScanModal.view2.photo')}
          image={photo}
          onPressFn={
            isUploading ? undefined : () => inBackground(takePhoto(), 'The photo of the front is missing')
          }
        />
        <TextField
          label={t('saveScanModal.view2.name_')}
          value={name ?? ''}
          onChangeText={(typed) => editScanName(readableText(typed))}
          bg="$backgroundDefaultLight"
        />
        <TextField
          label={t('saveScanModal.view2.brand_')}
          value={brand ?? ''}
          onChangeText={(typed) => editScanBrand(readableText(typed))}
          bg="$backgroundDefaultLight"
        />
      </View>
    </Page>
  );
}
