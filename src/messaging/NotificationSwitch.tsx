import { useState } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { IconButton } from '@/design-system/kit/IconButton';
import { ListRow } from '@/design-system/cards/ListRow';
import { Button } from '@/design-system/kit/Button';
import { Sheet } from '@/design-system/overlays/Sheet';
import { showAlert } from '@/design-system/overlays/showAlert';
import { TimeField } from '@/design-system/fields/TimeField';
import { View } from '@/design-system/kit/View';
import { inBackground } from '@/platform/crash-reports/inBackground';
import { deviceLocale } from '@/platform/locale/deviceLocale';
import { useStoredObject } from '@/platform/storage/storedValues';

import { cancelNotification } from './cancelNotification';
import { simpleNotificationPermission, useGetNotificationStatus } from './notificationPermission';
import {
  clockTime,
  reminderKey,
  reminderName,
  setRoutineReminder,
  shownTime,
  type RoutineHalf,
  type RoutineReminder,
} from './routineReminder';

const usualTimes = { am: '08:00', pm: '20:00' };

/** The daily reminder of one half of the routine: set, changed or taken away. */
export function NotificationSwitch({ day_time }: { day_time: RoutineHalf }) {
  const t = useTranslate();
  const [reminder] = useStoredObject<RoutineReminder>(reminderKey(day_time));
  const status = useGetNotificationStatus();
  const [draft, setDraft] = useState<string>();
  const [isSetting, setSetting] = useState(false);
  const routine = t(`routines.${day_time}List`);
  // Formatted anew, because the stored text may be in another language.
  const time = reminder && shownTime(reminder);
  // A reminder is set, but notifications have been switched off in the phone's settings since.
  const isSilent = Boolean(reminder?.timeOfDay) && status < 1;

  async function remind(timeOfDay: string) {
    setSetting(true);
    try {
      // The picker stays open when the user refuses the permission, so that the chosen time isn't lost.
      if (!(await simpleNotificationPermission())) showAlert(t('simpleAlerts.enableNotifications'));
      else if (await setRoutineReminder(day_time, timeOfDay)) setDraft(undefined);
    } finally {
      setSetting(false);
    }
  }

  const remove = () =>
    showAlert(t('globalModals.genericDelete.title'), t('globalModals.genericDelete.body'), [
      { text: t('cancel'), style: 'cancel' },
      {
        text: t('delete'),
        style: 'destructive',
        onPress: () => void (reminder?.id && cancelNotification(reminder.id, reminderName(day_time))),
      },
    ]);

  return (
    <>
      <ListRow
        title={t('routines.dailyReminder')}
        subtitle={isSilent ? `${routine}: ${t('simpleAlerts.enableNotifications')}` : routine}
        icon={day_time === 'am' ? 'day' : 'night'}
        tone={isSilent ? 'danger' : reminder?.timeOfDay ? 'primary' : 'neutral'}
        trailing={
          <View row centerV>
            <Button
              size="small"
              outline
              label={time ?? t('select')}
              aria-label={`${routine}: ${time ?? t('select')}`}
              onPress={() => setDraft((reminder && clockTime(reminder)) ?? usualTimes[day_time])}
            />
            {reminder?.timeOfDay && (
              <IconButton
                iconName="close"
                aria-label={`${t('delete')}: ${routine}`}
                onPress={remove}
                // Negative margins: the button is large enough for a finger without making the row higher.
                extraStyle={{ marginVertical: -6, marginRight: -8 }}
              />
            )}
          </View>
        }
      />
      <Sheet isOpen={draft !== undefined} onClose={() => setDraft(undefined)} title={routine}>
        {draft !== undefined && (
          <View gap="xl" paddingT="lg">
            <TimeField
              aria-label={t('routines.dailyReminder')}
              value={draft}
              onChange={setDraft}
              locale={deviceLocale().languageTag}
            />
            <Button
              label={t('select')}
              icon="success"
              busy={isSetting}
              disabled={!draft}
              onPress={() => inBackground(remind(draft), 'No reminder was set')}
            />
          </View>
        )}
      </Sheet>
    </>
  );
}
