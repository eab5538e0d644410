import { useTranslate } from '@/language/useTranslate';
import { Button } from '@/design-system/kit/Button';
import { Dialog } from '@/design-system/overlays/Dialog';
import { Icon } from '@/design-system/kit/Icon';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { simpleClick } from '@/server-access/reporting/clicks';

interface SkipAlertProps {
  skipFn: () => void;
  isOpen: boolean;
  onClose: () => void;
}

/** Asks for confirmation before the user skips the questions. */
export function SkipAlert({ skipFn, isOpen, onClose }: SkipAlertProps) {
  const t = useTranslate();
  const skip = () => {
    onClose();
    simpleClick('skip_onboarding');
    skipFn();
  };
  return (
    <Dialog
      place="center"
      hasHeader={false}
      isOpen={isOpen}
      onClose={onClose}
      label={t('onboarding.skip.title')}
    >
      <View gap="lg" padding="xl">
        <View centerH gap="md">
          <Icon name="close_circle" size={50} color="$iconDanger" />
          <Text type="text50M" center heading={2}>
            {t('onboarding.skip.title')}
          </Text>
          <Text center color="$textNeutralHeavy">
            {t('onboarding.skip.body')}
          </Text>
        </View>
        <Button size="large" label={t('onboarding.skip.btn1')} onPress={onClose} />
        <Button ghost color="$textDanger" label={t('onboarding.skip.btn2')} onPress={skip} />
      </View>
    </Dialog>
  );
}
