import { useTranslate } from '@/language/useTranslate';
import { GroupedRow } from '@/design-system/cards/GroupedRow';
import { RowGroup } from '@/design-system/cards/RowGroup';
import { Sheet } from '@/design-system/overlays/Sheet';
import { Switch } from '@/design-system/fields/Switch';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { useStoredBoolean } from '@/platform/storage/storedValues';

import { autoPlayKey, mirrorModeKey } from '../playerSettings';

interface RoutineCounterSettingsDialogProps {
  visible: boolean;
  onDismiss: () => void;
}

/** The settings of the routine player, which follows each switch at once. */
export function RoutineCounterSettingsDialog({ visible, onDismiss }: RoutineCounterSettingsDialogProps) {
  const t = useTranslate();
  const [autoPlay = false, setAutoPlay] = useStoredBoolean(autoPlayKey);
  const [mirrorMode = true, setMirrorMode] = useStoredBoolean(mirrorModeKey);
  const row = (title: string, value: boolean, onValueChange: (value: boolean) => void) => (
    <GroupedRow title={title} trailing={<Switch aria-label={title} {...{ value, onValueChange }} />} />
  );
  return (
    <Sheet isOpen={visible} onClose={onDismiss} title={t('routinePlayer.settings.title')}>
      <RowGroup>
        {row(t('routinePlayer.settings.autoPlay'), autoPlay, setAutoPlay)}
        {row(t('routinePlayer.settings.mirrorMode'), mirrorMode, setMirrorMode)}
      </RowGroup>
      <View gap="sm" paddingH="lg" marginT="xl">
        <Text type="text70M" heading={3}>
          {t('routinePlayer.settings.howTo')}
        </Text>
        <Text type="text80R" color="$textNeutralHeavy">
          {t('routinePlayer.settings.howToAnswer')}
        </Text>
      </View>
    </Sheet>
  );
}
