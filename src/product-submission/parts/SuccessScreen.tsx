import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { useAppStoreReview } from '@/account/useAppStoreReview';
import { useTranslate } from '@/language/useTranslate';
import { Confetti } from '@/design-system/progress/Confetti';
import { LoadingVelora } from '@/design-system/loading/LoadingVelora';
import { Spinner } from '@/design-system/loading/Spinner';
import { Button } from '@/design-system/kit/Button';
import { Icon } from '@/design-system/kit/Icon';
import { Image } from '@/design-system/kit/Image';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { EnableNotifications } from '@/messaging/EnableNotifications';
import { useScreenMetrics } from '@/platform/device/screen';

import type { Sent } from '../submissionWrites';

/** Shown while a submission is being sent: success is only told once the server has it. */
export function SendingScreen() {
  const t = useTranslate();
  return (
    <View flex center gap="2xl" paddingH="xl" role="progressbar" aria-label={t('loading')}>
      <View center style={styles.logo}>
        <LoadingVelora addOverlay={false} />
      </View>
      <Text type="text65M" center>
        {t('addScreen.success.message')}
      </Text>
      <View row centerV gap="md" paddingH="lg" paddingV="md" br="br100" bg="$red">
        <Icon name="alert_info" color="$iconDangerLight" />
        <Text shrink type="text80M" color="$textDanger" on="$red">
          {t('addScreen.success.btnAlert')}
        </Text>
        <Spinner color="$textDanger" />
      </View>
    </View>
  );
}

const thinkingTime = 3000;

export function SuccessScreen({ sent }: { sent: Sent }) {
  const t = useTranslate();
  const navigation = useNavigation();
  const { width } = useScreenMetrics();
  const isNew = sent === 'fullAdd';
  const askForReview = useEffectEvent(useAppStoreReview('addProductToDb'));
  useEffect(() => {
    // The timer isn't cleared, so that users who leave the screen at once are asked for a review, too.
    setTimeout(() => void askForReview(), thinkingTime);
  }, []);
  return (
    <>
      <ScrollView contentContainerStyle={styles.page}>
        <Image picture="success" selfCenter style={{ width, maxWidth: '100%', height: width * 0.8 }} />
        <Text type="text50M" color="$textPrimary" center heading={1}>
          {t(isNew ? 'addScreen.success.title' : 'addScreen.success.title2')}
        </Text>
        {isNew && (
          <>
            <Text center color="$textNeutralHeavy">
              {t('addScreen.success.text')}
            </Text>
            <EnableNotifications />
            <Text type="text80M" center color="$textSuccess">
              {t('addScreen.success.btnClose')}
            </Text>
          </>
        )}
        <Button selfCenter ghost={isNew} label={t('goBack')} onPress={navigation.goBack} />
      </ScrollView>
      <Confetti />
    </>
  );
}

const styles = StyleSheet.create({
  logo: { height: 160 },
  page: { flexGrow: 1, justifyContent: 'center', gap: 16, paddingHorizontal: 24, paddingBottom: 12 },
});
