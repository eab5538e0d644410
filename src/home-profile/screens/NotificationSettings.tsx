import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useQuery } from '@tanstack/react-query';
import { useCallback, useEffect } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { ListRow } from '@/design-system/cards/ListRow';
import { Loaded } from '@/design-system/loading/Loaded';
import { Page } from '@/design-system/page/Page';
import { Card } from '@/design-system/kit/Card';
import { Icon } from '@/design-system/kit/Icon';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { EnableNotifications } from '@/messaging/EnableNotifications';
import { sendDeviceToken } from '@/messaging/pushRegistration';
import { inBackground } from '@/platform/crash-reports/inBackground';
import { notifications } from '@/platform/notifications/notifications';
import { useManageCurrentRoutine } from '@/routine-core/queries';
import { formatDateToFullTime } from '@/language/dates';

/** The reminders that are still to come, the last one first. */
async function readScheduled() {
  const pending = await notifications.pending();
  return pending.sort((one, other) => other.trigger.at - one.trigger.at);
}

/** Lists the coming reminders of this device, and lets the user allow notifications. */
export function NotificationSettings() {
  const t = useTranslate();
  const scheduled = useQuery({ queryKey: ['scheduledNotifications'], queryFn: readScheduled });
  const { refetch } = scheduled;
  useFocusEffect(useCallback(() => void refetch(), [refetch]));
  useEffect(() => inBackground(sendDeviceToken(), 'This device gets no push messages'), []);
  return (
    <Page>
      <View gap="xl" marginH="pagePad">
        <EnableNotifications />
        <View gap="lg">
          <Text type="text65M" heading={2}>
            {t('settingspage.notificationTitle')}
          </Text>
          <Loaded query={scheduled} empty={<RoutineReminders />}>
            {(all) =>
              all.map(({ id, title, body, trigger }) => (
                <Card key={id} gap="xs">
                  <Text type="text70M">{title}</Text>
                  <Text type="text80R" numberOfLines={1}>
                    {body}
                  </Text>
                  <Text type="text90R" right color="$textNeutral">
                    {t('controls.scheduledFor', { time: formatDateToFullTime(trigger.at) })}
                  </Text>
                </Card>
              ))
            }
          </Loaded>
        </View>
      </View>
    </Page>
  );
}

/** Shown while no reminder is set: a link to those for the routine, with which most people begin. */
function RoutineReminders() {
  const t = useTranslate();
  const { navigate } = useNavigation();
  const [routine] = useManageCurrentRoutine();
  if (!routine) return <Text color="$textNeutral">{t('nothingToShow')}</Text>;
  return (
    <ListRow
      isQuiet
      icon="notification"
      title={t('routines.routineNotifications')}
      trailing={<Icon name="chev_right" size={20} />}
      onPress={() => navigate('RoutinesStack', { screen: 'RoutineSettings' })}
    />
  );
}
