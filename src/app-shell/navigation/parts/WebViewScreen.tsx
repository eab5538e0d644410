import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useCallback, useEffect, useMemo, useState } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { GoBackIconBtn } from '@/design-system/page/GoBackIconBtn';
import { WebPage } from '@/design-system/pictures/WebPage';
import { StateScreen } from '@/design-system/loading/StateScreen';
import { View } from '@/design-system/kit/View';
import { settings } from '@/platform/settings/settings';
import { webHost } from '@/platform/web-pages/webAddress';
import { simpleClick } from '@/server-access/reporting/clicks';
import { useHeaderSettings } from '@/routing/headerOptions';
import type { MainStackParams } from '@/routing/routes';
import { CloseIconBtn } from '@/routing/CloseIconBtn';

const headerRoom = 68;

/** A web page inside the app, with buttons to go back within the page and to leave it. */
export function WebViewScreen({
  navigation,
  route,
}: NativeStackScreenProps<MainStackParams, 'WebViewScreen'>) {
  const t = useTranslate();
  const address = route.params?.url ?? settings.website;
  const [pageBack, setPageBack] = useState<() => void>();
  const close = useCallback(() => navigation.goBack(), [navigation]);

  useEffect(() => void simpleClick('webview_open'), []);
  useHeaderSettings(
    useMemo(
      () => ({
        headerLeft: () => (pageBack ? <GoBackIconBtn goBack={pageBack} /> : null),
        headerRight: () => <CloseIconBtn goBack={close} />,
      }),
      [pageBack, close],
    ),
    navigation,
  );

  return (
    <View flex style={{ paddingTop: headerRoom }}>
      {webHost(address) ? (
        <WebPage
          address={address}
          title="Velora"
          onHistory={(goBack) => setPageBack(() => goBack)}
          onLeave={close}
        />
      ) : (
        <StateScreen isFailure title={t('genericError')} buttonLabel={t('goBack')} onPress={close} />
      )}
    </View>
  );
}
