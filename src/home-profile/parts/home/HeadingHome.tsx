import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { withoutName } from '@/language/withoutName';
import { useUserDetailsFull, useUserName } from '@/account/userHooks';
import { useColor } from '@/design-system/colors/colorMode';
import { Avatar } from '@/design-system/kit/Avatar';
import { Image } from '@/design-system/kit/Image';
import { Text } from '@/design-system/kit/Text';
import { TouchableOpacity } from '@/design-system/kit/TouchableOpacity';
import { View } from '@/design-system/kit/View';
import { NotificationCenter } from '@/messaging/NotificationCenter';
import { useIsAm } from '@/platform/clock/useIsAm';

const emojis = {
  morning: ['🌸', '🌼', '☀️', '🍀', '🤗'],
  evening: ['🌛', '😴', '💫', '🌝', '🦉'],
};
const oneOf = (choices: string[]) => choices[Math.floor(Math.random() * choices.length)]!;

/** Greets the user by the first name, in the evening with other words than by day. */
export function HeadingHome() {
  const isAm = useIsAm();
  return (
    <View row centerV gap="lg" paddingH="pagePad" paddingV="md">
      <OwnPicture />
      <Greeting key={String(isAm)} isAm={isAm} />
      <NotificationCenter />
    </View>
  );
}

function Greeting({ isAm }: { isAm: boolean }) {
  const t = useTranslate();
  const [firstName] = useUserName().split(/\s/);
  const [emoji] = useState(() => oneOf(isAm ? emojis.morning : emojis.evening));
  const wish = t(isAm ? 'homepage.hi_am' : 'homepage.hi_pm');
  return (
    <View flex>
      {!!firstName && <Text type="text80R">{wish}</Text>}
      <Text type="heading" lineHeight={28} heading={1} numberOfLines={firstName ? 1 : 2}>
        {`${firstName || withoutName(wish)}\u00a0${emoji}`}
      </Text>
    </View>
  );
}

/** The user's picture, which opens the skin profile. */
function OwnPicture() {
  const t = useTranslate();
  const color = useColor();
  const { navigate } = useNavigation();
  const name = useUserName();
  const { user_photo_url: photo } = useUserDetailsFull();
  return (
    <TouchableOpacity
      br="br100"
      aria-label={t('navbar.faceScannerResults')}
      onPress={() => navigate('ProfileStack', { screen: 'FaceScannerResults' })}
    >
      <View hidden br="br100" style={{ borderWidth: 2, borderColor: color('$overlayImage') }}>
        {photo ? (
          <Avatar source={photo} name={name} size={41} />
        ) : (
          <Image picture="logo" style={{ width: 41, height: 41 }} />
        )}
      </View>
    </TouchableOpacity>
  );
}
