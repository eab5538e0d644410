import { useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { useTranslate } from '@/language/useTranslate';
import { Image } from '@/design-system/kit/Image';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { useScreenMetrics } from '@/platform/device/screen';
import { setScreen } from '@/server-access/reporting/clicks';

import { Email } from './Email';
import { RegistrationBtn } from './RegistrationBtn';
import { signInThroughGoogle } from './signInThroughGoogle';

interface FinalSlideProps {
  onSignIn: () => void;
  onRegister: () => void;
  setBusy: (isBusy: boolean) => void;
}

/** The last slide of the introduction, with the ways to sign in. */
export function FinalSlide({ onSignIn, onRegister, setBusy }: FinalSlideProps) {
  const t = useTranslate();
  const size = useScreenMetrics().isLargeScreen ? 200 : 120;
  useEffect(() => void setScreen('welcomeScreen'), []);
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <Image picture="logo" br="br100" style={{ width: size, height: size }} />
      <Text type="text30BO" color="$textPrimary" center heading={1}>
        {t('registration.welcome')}
      </Text>
      <Text type="text60R" color="$textNeutralHeavy" center>
        {`${t('tagline')} 🤗`}
      </Text>
      <View centerH gap="lg" paddingT="2xl" style={styles.buttons}>
        <RegistrationBtn type="google" onPress={() => void signInThroughGoogle(setBusy)} />
        <Email onRegister={onRegister} onSignIn={onSignIn} />
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 12 },
  // The buttons span the screen, not just the column of text.
  buttons: { alignSelf: 'stretch', marginHorizontal: -12 },
});
