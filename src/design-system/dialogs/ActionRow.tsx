import { Icon } from '../kit/Icon';
import { Text } from '../kit/Text';
import { TouchableOpacity, type TouchableOpacityProps } from '../kit/TouchableOpacity';
import { assetOf, type IconChoice } from '../kit/useIconPath';
import { View } from '../kit/View';

export interface ActionRowProps extends Omit<TouchableOpacityProps, 'children'> {
  label: string;
  icon: IconChoice;
  /** Shows an action less prominently that only leads back, or is done already. */
  isQuiet?: boolean;
}

/** One of the actions that a sheet offers. */
export function ActionRow({ label, icon, isQuiet, style, ...props }: ActionRowProps) {
  return (
    <TouchableOpacity
      row
      centerV
      gap="lg"
      padding="lg"
      br="br40"
      bg={isQuiet ? undefined : '$backgroundDefaultLight'}
      {...props}
      style={[{ minHeight: 56 }, style]}
    >
      <View center br="br100" bg={isQuiet ? '$overlayNeutral' : '$violet'} style={{ width: 36, height: 36 }}>
        <Icon {...assetOf(icon)} size={18} color={isQuiet ? '$iconNeutral' : '$iconPrimary'} />
      </View>
      <Text flex type={isQuiet ? 'text70R' : 'text70M'} color={isQuiet ? '$textNeutral' : '$textDefault'}>
        {label}
      </Text>
    </TouchableOpacity>
  );
}
