import { useState } from 'react';

import { useTranslate } from '@/app-shell/language/useTranslate';
import { IconButton } from '@/design-system/components/IconButton';
import { ListRow } from '@/design-system/components/ListRow';
import { Button } from '@/design-system/kit/Button';
import { Sheet } from '@/design-system/kit/Sheet';
import { showAlert } from '@/design-system/kit/showAlert';
import { TimeField } from '@/design-system/kit/TimeField';
import { View } from '@/design-system/kit/View';
import { deviceLocale } from '@/platform/locale/deviceLocale';
import { settings } from '@/platform/settings/settings';
import { useStoredObject } from '@/platform/storage/storedValues';
import { formatTime } from '@/server-access/utilities/dates';

import { cancelNotification } from './cancelNotification';
import { editNotification, scheduleNotification } from './localNotifications';
import { simpleNotificationPermission } from './notificationPermission';

interface Reminder {
  id?: string;
  /** As it is shown. */
  timeOfDay?: string;
  /** Milliseconds since the epoch. */
  time?: number;
}

const usualTimes = { am: '08:00', pm: '20:00' };

const clockTime = (moment: number) => new Date(moment).toTimeString().slice(0, 5);

/** The daily reminder of one half of the routine: set, changed or taken away. */
export function NotificationSwitch({ day_time }: { day_time: 'am' | 'pm' }) {
  const t = useTranslate();
  const storageName = `${day_time}_routine`;
  const [reminder, setReminder] = useStoredObject<Reminder>(`notifications.${storageName}`);
  const [draft, setDraft] = useState<string>();
  const routine = t(`routines.${day_time}List`);

  async function remind(timeOfDay: string) {
    setDraft(undefined);
    if (!(await simpleNotificationPermission())) return showAlert(t('simpleAlerts.enableNotifications'));
    const request = {
      frequency: 'daily',
      storageName,
      timeOfDay,
      notification_data: {
        title: t('routines.dailyReminder'),
        body: t(`routines.dailyReminderText.${day_time}`),
        imageUrl: settings.reminderPictures[day_time],
        action_data: { type: 'payload', payload: { stack: 'Routines' } },
      },
    } as const;
    const id = await (reminder?.id ? editNotification(reminder.id, request) : scheduleNotification(request));
    const time = new Date().setHours(Number(timeOfDay.slice(0, 2)), Number(timeOfDay.slice(3)), 0, 0);
    if (id) setReminder({ timeOfDay: formatTime(time), time, id });
  }

  const remove = () =>
    showAlert(t('globalModals.genericDelete.title'), t('globalModals.genericDelete.body'), [
      { text: t('cancel'), style: 'cancel' },
      {
        text: t('delete'),
        style: 'destructive',
        onPress: () => void (reminder?.id && cancelNotification(reminder.id, storageName)),
      },
    ]);

  return (
    <>
      <ListRow
        title={t('routines.dailyReminder')}
        subtitle={routine}
        icon={day_time === 'am' ? 'day' : 'night'}
        tone={reminder?.timeOfDay ? 'primary' : 'neutral'}
        trailing={
          <View row centerV>
            <Button
              size="small"
              outline
              label={reminder?.timeOfDay ?? t('select')}
              aria-label={`${routine}: ${reminder?.timeOfDay ?? t('select')}`}
              onPress={() => setDraft(reminder?.time ? clockTime(reminder.time) : usualTimes[day_time])}
            />
            {reminder?.timeOfDay && (
              <IconButton
                iconName="close"
                aria-label={`${t('delete')}: ${routine}`}
                onPress={remove}
                // The row keeps its height, the finger its room.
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
            <Button label={t('select')} icon="success" onPress={() => void remind(draft)} />
          </View>
        )}
      </Sheet>
    </>
  );
}
