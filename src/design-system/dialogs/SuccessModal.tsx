import { useTranslate } from '@/language/useTranslate';
import { useScreenMetrics } from '@/platform/device/screen';

import { Button } from '../kit/Button';
import { Image } from '../kit/Image';
import { Modal } from '../overlays/Modal';
import { Text } from '../kit/Text';
import { View } from '../kit/View';

interface SuccessModalProps {
  isOpen?: boolean;
  onClose?: () => void;
}

export function SuccessModal({ isOpen = false, onClose }: SuccessModalProps) {
  const t = useTranslate();
  const { width, height } = useScreenMetrics();
  const drawn = Math.min(width, height / 2);
  return (
    <Modal
      useSafeArea
      isOpen={isOpen}
      onClose={onClose}
      label={t('globalModals.successModal.success')}
      bg="violet30"
    >
      <View flex center paddingH="pagePad" gap="md">
        <Image picture="success" style={{ width: drawn, height: drawn * 1.2 }} />
        <Text type="text30BO" center heading={2} color="green30" on="violet20">
          {t('globalModals.successModal.success')}
        </Text>
        <Text center color="white">
          {t('globalModals.successModal.thx')}
        </Text>
        <Button marginT="xl" bg="$backgroundSuccessHeavy" label={t('close')} onPress={onClose} />
      </View>
    </Modal>
  );
}
