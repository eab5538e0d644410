import { useEffect, useState } from 'react';
import { Platform, ScrollView, StyleSheet } from 'react-native';

import { useTranslate } from '@/language/useTranslate';
import { keepAnswer } from '@/account/keepAnswer';
import { userDetails } from '@/account/userDetails';
import { pageWidth } from '@/design-system/page/Page';
import { ScreenSeparator } from '@/design-system/page/ScreenSeparator';
import { SimpleModalFullScreen } from '@/design-system/dialogs/SimpleModalFullScreen';
import { Button } from '@/design-system/kit/Button';
import { Image } from '@/design-system/kit/Image';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { isPlainPage } from '@/platform/device/isPlainPage';
import { location, type LocationPermission } from '@/platform/location/location';
import { findPlace, useSyncLocation } from '@/product-search/useSyncLocation';
import { navToSettings } from '@/photos/navToSettings';
import { showActionError } from '@/server-access/toasts/toasts';

import { words } from './words';

const texts = {
  undetermined: 'globalModals.shareLocation',
  denied: 'globalModals.shareLocationNegative',
  granted: 'globalModals.shareLocationPositive',
} as const;

interface LocationShareModalProps {
  isOpen: boolean;
  onClose: () => void;
}

/** Explains why the app wants to know the user's location, and asks for the permission. */
export function LocationShareModal({ isOpen, onClose }: LocationShareModalProps) {
  const t = useTranslate();
  const sync = useSyncLocation();
  const [permission, setPermission] = useState<LocationPermission>('undetermined');
  const [isBusy, setBusy] = useState(false);

  useEffect(() => {
    if (!isOpen) return;
    void location.permission().then(setPermission);
    void sync();
  }, [isOpen, sync]);

  const share = async () => {
    const wasDenied = (await location.permission()) === 'denied';
    const answer = wasDenied ? 'denied' : await location.requestPermission();
    setPermission(answer);
    // After a refusal the phone doesn't show its question again: only the settings can change the permission.
    if (wasDenied) await navToSettings();
    if (answer === 'granted') {
      userDetails.getState().changeState({ locationGranted: true });
      const place = await findPlace();
      if (place) {
        const { city, country, isoCountryCode } = place;
        void keepAnswer({ city, country, isoCountryCode });
      }
      onClose();
    }
  };
  const press = async () => {
    setBusy(true);
    try {
      await share();
    } catch (error) {
      console.warn('Cannot ask for the place:', error);
      showActionError();
    }
    setBusy(false);
  };

  const isPlain = isPlainPage();
  const isDenied = permission === 'denied' && !isPlain;
  const isGranted = permission === 'granted' && !isBusy;
  /** Why the browser can't share the location. There is no button then: a page can't open the browser's settings. */
  const refusal = isPlain
    ? words.placeNeedsHttps
    : isDenied && Platform.OS === 'web'
      ? words.placeRefused
      : undefined;
  const { title, body } = t<{ title: string; body: string }>(
    texts[isGranted ? 'granted' : isDenied ? 'denied' : 'undetermined'],
    {
      returnObjects: true,
    },
  );
  return (
    <SimpleModalFullScreen isOpen={isOpen} onClose={onClose} label={title} useSafeArea>
      <Image picture="blob" style={styles.blob} />
      <ScrollView contentContainerStyle={[styles.column, styles.content]}>
        <Image picture="region" style={styles.region} />
        <Text type="heading" center heading={1} color={isDenied ? '$textDanger' : '$textPrimary'}>
          {title}
        </Text>
        <Text center color={isDenied ? '$textDanger' : '$textDefault'}>
          {refusal ? t(refusal) : body}
        </Text>
        {!isGranted && !refusal && (
          <View gap="sm">
            <ScreenSeparator />
            <Text type="text80R" center color="$textNeutralHeavy">
              {t('globalModals.shareLocation.disclaimer')}
            </Text>
          </View>
        )}
      </ScrollView>
      <View gap="sm" padding="pagePad" style={styles.column}>
        {!isGranted && !refusal && (
          <Button
            size="large"
            busy={isBusy}
            label={t('globalModals.enableLocation')}
            onPress={() => void press()}
          />
        )}
        {(!isDenied || refusal) && (
          <Button ghost label={t(isGranted || refusal ? 'close' : 'skip')} onPress={onClose} />
        )}
      </View>
    </SimpleModalFullScreen>
  );
}

const styles = StyleSheet.create({
  blob: { position: 'absolute', top: 0, left: 0, right: 0, height: 420 },
  region: { width: 200, height: 200, alignSelf: 'center' },
  column: { width: '100%', maxWidth: pageWidth, alignSelf: 'center' },
  content: { flexGrow: 1, gap: 18, paddingHorizontal: 24, paddingBottom: 24 },
});
