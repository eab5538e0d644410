import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { SimpleModalFullScreen } from '@/design-system/dialogs/SimpleModalFullScreen';
import { Button } from '@/design-system/kit/Button';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';

import { useStore } from '../../resultsContext';
import { ScanEditor } from './ScanEditor';

interface PostScanModalProps {
  isOpen: boolean;
  onClose: () => void;
}

/** After a scan: submit it to the catalogue, or keep it as a private product. */
export function PostScanModal({ isOpen, onClose }: PostScanModalProps) {
  const t = useTranslate();
  return (
    <SimpleModalFullScreen hasPage isOpen={isOpen} onClose={onClose} label={t('save')}>
      <ScanChoices onClose={onClose} />
    </SimpleModalFullScreen>
  );
}

function ScanChoices({ onClose }: Pick<PostScanModalProps, 'onClose'>) {
  const t = useTranslate();
  const navigation = useNavigation();
  const product = useStore((state) => state.product);
  const photoUri = useStore((state) => state.photoUri);
  const [isPrivate, setPrivate] = useState(false);

  const addToCatalog = () => {
    onClose();
    navigation.navigate('ExploreStack', {
      screen: 'AddProductToDB',
      params: {
        photoBack: photoUri ?? undefined,
        photoFront: product.image_main_link ?? undefined,
        ingredients: product.ingredients_normalized?.join(', '),
        name: product.name ?? undefined,
      },
    });
  };

  if (product.scan_saved || isPrivate) {
    return (
      <ScanEditor
        onAddToCatalog={addToCatalog}
        onSaved={onClose}
        onDeleted={() => {
          onClose();
          navigation.goBack();
        }}
      />
    );
  }
  return (
    <View flex center gap="lg" padding="xl">
      {!product.name && (
        <>
          <Text type="text50M" color="$textPrimary" center heading={1}>
            {t('saveScanModal.view1.heading')}
          </Text>
          <Text center style={{ maxWidth: 420 }}>
            {t('saveScanModal.view1.body2')}
          </Text>
        </>
      )}
      <Button label={t('saveScanModal.view1.btn1')} onPress={addToCatalog} />
      <Button ghost label={t('saveScanModal.view1.btn2')} onPress={() => setPrivate(true)} />
    </View>
  );
}
