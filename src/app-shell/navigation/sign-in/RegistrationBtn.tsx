import { StyleSheet } from 'react-native';

import { useTranslate } from '@/language/useTranslate';
import type { PictureName } from '@/assets/pictures/pictures';
import type { ColorToken, GroundToken } from '@/design-system/colors/colorTable';
import { Icon } from '@/design-system/kit/Icon';
import { Image } from '@/design-system/kit/Image';
import { Text } from '@/design-system/kit/Text';
import { textSize } from '@/design-system/kit/textSize';
import { TouchableOpacity } from '@/design-system/kit/TouchableOpacity';
import type { IconName } from '@/design-system/kit/useIconPath';

interface ButtonType {
  bg: GroundToken;
  color: ColorToken;
  icon?: IconName;
  picture?: PictureName;
}

const buttonTypes = {
  google: { bg: '$backgroundDefaultLight', color: '$textGeneral', picture: 'google' },
  emailContinue: { bg: '$backgroundDefaultLight', color: '$textDefault', icon: 'mail' },
  login: { bg: '$backgroundGeneralMedium', color: '$textDefault' },
  register: { bg: '$backgroundSuccessMedium', color: '$textDefault' },
} satisfies Record<string, ButtonType>;

const height = 45;

interface RegistrationBtnProps {
  type: keyof typeof buttonTypes;
  onPress: () => void;
}

/** A button for one of the ways to sign in. */
export function RegistrationBtn({ type, onPress }: RegistrationBtnProps) {
  const t = useTranslate();
  const { bg, color, icon, picture }: ButtonType = buttonTypes[type];
  const label = t(`registration.${type}`);
  return (
    <TouchableOpacity
      row
      center
      gap="md"
      paddingH="xs"
      bg={bg}
      shadow="sh10"
      onPress={onPress}
      style={styles.button}
    >
      {picture && <Image picture={picture} style={styles.picture} />}
      {icon && <Icon name={icon} size={18} color={color} />}
      <Text shrink center fontWeight={500} color={color} on={bg} style={styles.label}>
        {label}
      </Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: { width: '80%', maxWidth: 360, minHeight: height, borderRadius: height / 2 },
  label: { fontSize: textSize(15) },
  picture: { width: 18, height: 18 },
});
