import { Suspense, useState } from 'react';

import { useColor } from '@/design-system/colors/colorMode';
import { IconButtonOverlay } from '@/design-system/kit/IconButtonOverlay';
import { lazyOrNothing } from '@/design-system/loading/lazyOrNothing';
import { View } from '@/design-system/kit/View';
import { useTranslate } from '@/language/useTranslate';
import { inBackground } from '@/platform/crash-reports/inBackground';
import { notifications } from '@/platform/notifications/notifications';
import { useStoredBoolean } from '@/platform/storage/storedValues';
import { simpleClick } from '@/server-access/reporting/clicks';

import { useGetDeliveredNotifications } from './deliveredNotifications';
import { useGetUnreadMessages } from './queries';

const NotificationList = lazyOrNothing(
  async () => (await import('./parts/NotificationList')).NotificationList,
);

/** A bell, with a dot from the arrival of something new until it is pressed. */
export function NotificationCenter() {
  const t = useTranslate();
  const [isOpen, setOpen] = useState(false);
  const [hasNews, seeNews] = useNews();
  const open = () => {
    seeNews();
    inBackground(notifications.setBadge(0), "The app's badge stays");
    simpleClick('notificationCenterClick');
    setOpen(true);
  };
  const close = () => {
    // Marks as seen what has come while the list was open.
    seeNews();
    setOpen(false);
  };
  return (
    <View>
      <IconButtonOverlay
        iconName="notification"
        aria-label={t('homepage.notificationCenter')}
        onPressFn={open}
      />
      {hasNews && <Dot />}
      {isOpen && (
        <Suspense>
          <NotificationList isOpen onClose={close} />
        </Suspense>
      )}
    </View>
  );
}

/**
 * Whether there is news since the last look. A dismissed notification counts as well, since it may not have been read.
 */
function useNews(): [boolean, () => void] {
  const count = useGetDeliveredNotifications().length + useGetUnreadMessages().length;
  const [seen, setSeen] = useState(0);
  if (count < seen) setSeen(count);
  const [wasDismissed = false, setDismissed] = useStoredBoolean('showBadge');
  const see = () => {
    setSeen(count);
    setDismissed(false);
  };
  return [wasDismissed || count > seen, see];
}

/** The dot on the bell, with a ring that sets it apart on any background. */
function Dot() {
  const paint = useColor();
  return (
    <View
      br="br100"
      bg="$iconSuccessLight"
      testID="news"
      pointerEvents="none"
      style={{
        position: 'absolute',
        right: 0,
        bottom: -1,
        width: 14,
        height: 14,
        borderWidth: 2,
        borderColor: paint('$backgroundDefaultLight'),
      }}
    />
  );
}
