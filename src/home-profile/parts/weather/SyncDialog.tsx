import { useTranslate } from '@/language/useTranslate';
import { Button } from '@/design-system/kit/Button';
import { Sheet } from '@/design-system/overlays/Sheet';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';

interface SyncDialogProps {
  isOpen: boolean;
  onClose: () => void;
  onSync: () => void;
}

export function SyncDialog({ isOpen, onClose, onSync }: SyncDialogProps) {
  const t = useTranslate();
  return (
    <Sheet isOpen={isOpen} onClose={onClose} title={t('weather.syncDialog.synchronize')}>
      <View gap="xl" paddingT="md">
        <Text center>{t('weather.syncDialog.title')}</Text>
        <Button fullWidth icon="refresh" label={t('weather.syncDialog.synchronize')} onPress={onSync} />
      </View>
    </Sheet>
  );
}
