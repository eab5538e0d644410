import { useNavigation } from '@react-navigation/native';

import { EmptySpace } from '@/design-system/page/EmptySpace';
import { Page } from '@/design-system/page/Page';
import { SimpleModalFullScreen } from '@/design-system/dialogs/SimpleModalFullScreen';
import { Badge } from '@/design-system/kit/Badge';
import { Card } from '@/design-system/kit/Card';
import { Image } from '@/design-system/kit/Image';
import { StateScreen } from '@/design-system/loading/StateScreen';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { useTranslate } from '@/language/useTranslate';
import type { SupportThread } from '@/server-access/endpoints/messages';
import { sendNotificationLog } from '@/server-access/serverLogs';
import { formatDateToFullTime } from '@/language/dates';

import {
  forgetDelivered,
  useGetDeliveredNotifications,
  type DeliveredNotification,
} from '../deliveredNotifications';
import { EnableNotifications } from '../EnableNotifications';
import { followPayload } from '../followNotification';
import { useNotificationsGranted } from '../notificationPermission';
import { useGetUnreadMessages } from '../queries';
import { words } from '../words';

interface NotificationListProps {
  isOpen: boolean;
  onClose: () => void;
}

/** The notifications of this device, then the answers of Velora's support team. */
export function NotificationList({ isOpen, onClose }: NotificationListProps) {
  const t = useTranslate();
  const { navigate } = useNavigation();
  const delivered = useGetDeliveredNotifications();
  const threads = useGetUnreadMessages();
  const isGranted = useNotificationsGranted();
  const isEmpty = delivered.length + threads.length === 0;

  const follow = (notification: DeliveredNotification) => {
    const { id, title, payload } = notification;
    onClose();
    void sendNotificationLog({
      content: { title },
      notificationIdentifier: id,
      type: 'click',
      source: 'notificationCenter',
    });
    forgetDelivered(notification);
    if (typeof payload === 'object') followPayload(payload);
  };
  const openMessages = () => {
    onClose();
    navigate('ProfileStack', { screen: 'Chat' });
  };
  return (
    <SimpleModalFullScreen
      isOpen={isOpen}
      hasPage
      use_t
      header="homepage.notificationCenter"
      onClose={onClose}
    >
      <Page isFixed={isEmpty}>
        {!isGranted && (
          <View marginH="pagePad" marginT={isEmpty ? 'lg' : 0}>
            <EnableNotifications onClose={onClose} />
          </View>
        )}
        {isEmpty ? (
          <StateScreen title={t('globalModals.noNewNotification')} />
        ) : (
          <View gap="md" marginH="pagePad">
            {delivered.map((notification) => (
              <DeliveredCard key={notification.id} {...notification} onPress={() => follow(notification)} />
            ))}
            {threads.map((thread) => (
              <ThreadCard key={thread.id} {...thread} onPress={openMessages} />
            ))}
          </View>
        )}
        <EmptySpace extraSpace={-60} />
      </Page>
    </SimpleModalFullScreen>
  );
}

const appIcon = <Image picture="logo" br="br40" style={{ width: 40, height: 40 }} />;

function DeliveredCard({ title, body, time, onPress }: DeliveredNotification & { onPress: () => void }) {
  return (
    <Card row gap="lg" onPress={onPress}>
      {appIcon}
      <View flex gap="xs">
        <Text type="text70M" lineHeight={20}>
          {title}
        </Text>
        {!!body && (
          <Text type="text80R" color="$textNeutralHeavy">
            {body}
          </Text>
        )}
        <Text type="text90R" italic color="$textNeutral" marginT="xs">
          {formatDateToFullTime(time)}
        </Text>
      </View>
    </Card>
  );
}

/** An answer from support, with a tag that tells it apart from reminders. */
function ThreadCard({ subject, createdAt, onPress }: SupportThread & { onPress: () => void }) {
  const t = useTranslate();
  return (
    <Card row gap="lg" onPress={onPress}>
      {appIcon}
      <View flex gap="xs">
        <View row>
          <Badge label={t(words.message)} bg="$backgroundSuccessHeavy" />
        </View>
        <Text type="text70M" lineHeight={20}>
          {subject}
        </Text>
        <Text type="text90R" right color="$textNeutral">
          {createdAt && formatDateToFullTime(createdAt)}
        </Text>
      </View>
    </Card>
  );
}
