import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';

import { Button } from '@/design-system/kit/Button';
import { Dialog } from '@/design-system/overlays/Dialog';
import { Image } from '@/design-system/kit/Image';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { appVersion } from '@/platform/device/appVersion';
import { settings } from '@/platform/settings/settings';
import { storage } from '@/platform/storage/storage';
import { getAppVersion } from '@/server-access/endpoints/account';
import { openLink } from '@/platform/web-pages/openLink';
import { useTranslate } from '@/language/useTranslate';
import { useCalmMessage } from '@/routing/useCalmMessage';
import { compareVersions } from '@/account/updates/compareVersions';

const week = 7 * 24 * 60 * 60 * 1000;

async function compareWithNewest() {
  const { currentVersion } = (await getAppVersion()).data.data;
  if (!currentVersion) throw new Error('The server names no current version');
  storage.set('app_versions', JSON.stringify({ currentVersion, userVersion: appVersion }));
  const compared = compareVersions(currentVersion, appVersion);
  if (compared > 0) console.log('outdated version');
  return { compared };
}

/** Tells the user when the app stores have a newer version. */
export function NewVersionAlert() {
  const t = useTranslate();
  const [closedCheck, setClosedCheck] = useState<number>();
  const { data, dataUpdatedAt } = useQuery({
    queryKey: ['appVersion'],
    queryFn: compareWithNewest,
    gcTime: 0,
    staleTime: 0,
    refetchInterval: week,
    refetchIntervalInBackground: true,
  });

  const isOpen = useCalmMessage(data !== undefined && data.compared > 0 && closedCheck !== dataUpdatedAt);
  const title = t('newVersion.title');
  return (
    <Dialog isOpen={isOpen} onClose={() => setClosedCheck(dataUpdatedAt)} place="center" label={title}>
      <View center padding="xl" gap="lg">
        <Image picture="birdPattern" fill contentFit="cover" style={{ opacity: 0.3 }} />
        <Image picture="logo" br="br100" style={{ width: 100, height: 100 }} />
        <Text type="text40M" color="$textPrimary" center heading={2}>
          {title}
        </Text>
        <Text type="text65R" center>
          {t('newVersion.description')}
        </Text>
        <Button
          label={t('newVersion.update')}
          onPress={() => openLink(settings.storeListing || settings.downloadPage)}
        />
      </View>
    </Dialog>
  );
}
