import { useTranslate } from '@/language/useTranslate';
import { useDisclose } from '@/design-system/dialogs/useDisclose';
import { Button } from '@/design-system/kit/Button';
import { Checkbox } from '@/design-system/fields/Checkbox';
import { Sheet } from '@/design-system/overlays/Sheet';
import { View } from '@/design-system/kit/View';
import { Wheel } from '@/design-system/fields/Wheel';

import type { ScheduleSetting } from '../schedule/scheduleChoices';
import { DetailOption } from './DetailOption';
import { SelectBtn } from './SelectBtn';

const minutesAndSeconds = (milliseconds = 0) => {
  const seconds = Math.floor(milliseconds / 1000);
  return { minutes: Math.floor(seconds / 60), seconds: seconds % 60 };
};
const toMilliseconds = (minutes: number, seconds: number) => (minutes * 60 + seconds) * 1000;

interface WaitTimeSelectionProps extends ScheduleSetting {
  valKey: 'duration' | 'wait_time';
}

/** Sets a time that the routine player counts down. Every turn of a picker's wheel is saved at once. */
export function WaitTimeSelection({ schedule: { tracking_props }, update, valKey }: WaitTimeSelectionProps) {
  const t = useTranslate();
  const { isOpen, onOpen, onClose } = useDisclose();
  const { minutes, seconds } = minutesAndSeconds(tracking_props[valKey]);
  const change = (time: number) => update({ tracking_props: { ...tracking_props, [valKey]: time } });
  const name = t(`builder.${valKey}`);
  const label = t('controls.duration', { minutes, seconds });
  return (
    <DetailOption tKey={valKey}>
      <SelectBtn label={label} aria-label={`${name}: ${label}`} onPress={onOpen} />
      <Sheet isFixed isOpen={isOpen} onClose={onClose} title={name}>
        <View padding="pagePad" gap="xl">
          <View row gap="lg" selfCenter style={{ width: 240 }}>
            <Wheel
              label={t('controls.minutes')}
              last={59}
              value={minutes}
              onChange={(turned) => change(toMilliseconds(turned, seconds))}
            />
            <Wheel
              label={t('controls.seconds')}
              last={59}
              value={seconds}
              onChange={(turned) => change(toMilliseconds(minutes, turned))}
            />
          </View>
          <Button label={t('save')} onPress={onClose} />
        </View>
      </Sheet>
    </DetailOption>
  );
}

/** Leaves a product out of the routine's evaluation. */
export function BinarySelection({ schedule: { tracking_props }, update }: ScheduleSetting) {
  const t = useTranslate();
  return (
    <DetailOption tKey="exclude_from">
      <Checkbox
        hidesLabel
        label={t('builder.exclude_from')}
        value={!!tracking_props.exclude}
        onValueChange={(exclude) => update({ tracking_props: { ...tracking_props, exclude } })}
      />
    </DetailOption>
  );
}
