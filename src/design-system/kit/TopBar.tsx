import { useTranslate } from '@/language/useTranslate';
import { headerHeight } from '@/platform/device/screen';

import { Button } from './Button';
import { Text } from './Text';
import { View } from './View';

/** The title and close button of a full-screen modal. */
export function TopBar({ title, onClose }: { title?: string; onClose?: () => void }) {
  const t = useTranslate();
  return (
    <View row centerV gap="md" paddingH="pagePad" style={{ minHeight: headerHeight }}>
      <View style={{ width: 44 }} />
      {title ? (
        <Text flex center heading={2} numberOfLines={2} type="lg">
          {title}
        </Text>
      ) : (
        <View flex />
      )}
      <Button ghost icon="close" iconColor="$backgroundInverted" aria-label={t('close')} onPress={onClose} />
    </View>
  );
}
