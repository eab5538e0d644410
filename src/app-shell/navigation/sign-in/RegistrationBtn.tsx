import { StyleSheet } from 'react-native';

import { useTranslate } from '@/app-shell/language/useTranslate';
import type { PictureName } from '@/assets/pictures/pictures';
import type { ColorToken } from '@/design-system/colors/colorTable';
import { Icon } from '@/design-system/kit/Icon';
import { Image } from '@/design-system/kit/Image';
import { Text } from '@/design-system/kit/Text';
import { TouchableOpacity } from '@/design-system/kit/TouchableOpacity';
import type { IconName } from '@/design-system/kit/useIconPath';

interface ButtonType {
  bg: ColorToken;
  color: ColorToken;
  icon?: IconName;
  picture?: PictureName;
}

const buttonTypes = {
  google: { bg: '$backgroundDefault', color: '$textGeneral', picture: 'google' },
  emailContinue: { bg: '$backgroundDefault', color: '$textDefault', icon: 'mail' },
  login: { bg: '$backgroundGeneralMedium', color: '$textDefault' },
  register: { bg: '$backgroundSuccessMedium', color: '$textDefault' },
} satisfies Record<string, ButtonType>;

const btnStyle = { width: '80%', maxWidth: 360, height: 45, fontSize: 15, borderRadius: 22.5 } as const;

interface RegistrationBtnProps {
  type: keyof typeof buttonTypes;
  onPress: () => void;
  /** The picture alone. */
  isSmall?: boolean;
}

/** One of the ways in. */
export function RegistrationBtn({ type, onPress, isSmall }: RegistrationBtnProps) {
  const t = useTranslate();
  const { bg, color, icon, picture }: ButtonType = buttonTypes[type];
  const label = t(`registration.${type}`);
  return (
    <TouchableOpacity
      row
      center
      gap="md"
      bg={bg}
      shadow="sh10"
      aria-label={label}
      onPress={onPress}
      style={[styles.button, isSmall && styles.small]}
    >
      {picture && <Image picture={picture} style={styles.picture} />}
      {icon && <Icon name={icon} size={18} color={color} />}
      {!isSmall && (
        <Text fontWeight={500} color={color} on={bg} style={{ fontSize: btnStyle.fontSize }}>
          {label}
        </Text>
      )}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: { ...btnStyle },
  small: { width: btnStyle.height },
  picture: { width: 18, height: 18 },
});
