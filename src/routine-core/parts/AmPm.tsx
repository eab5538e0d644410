import { useTranslate } from '@/language/useTranslate';

import { lacksHalfOfDay } from '../schedule/isProductNotScheduled';
import type { ScheduleSetting } from '../schedule/scheduleChoices';
import { DetailOption } from './DetailOption';
import { SelectBtn } from './SelectBtn';

/** The halves of the day in which a product is used: both, one, or none yet. */
export function AmPm({ schedule, update }: ScheduleSetting) {
  const t = useTranslate();
  const { am, pm } = schedule;
  const isMissing = lacksHalfOfDay(schedule);
  return (
    <DetailOption tKey="am_pm">
      <SelectBtn
        label={t('controls.dayHalves.am')}
        iconName="day"
        selected={am}
        addRed={isMissing}
        isSwitch
        onPress={() => update({ am: !am })}
      />
      <SelectBtn
        label={t('controls.dayHalves.pm')}
        iconName="night"
        selected={pm}
        addRed={isMissing}
        isSwitch
        onPress={() => update({ pm: !pm })}
      />
    </DetailOption>
  );
}
