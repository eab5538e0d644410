import type { StyleProp, ViewStyle } from 'react-native';

import { Icon } from './Icon';
import { TouchableOpacity } from './TouchableOpacity';
import type { FilledIconName, IconAsset, IconName } from './useIconPath';

export interface IconButtonLook {
  size?: number;
  /** The colour value of the icon; by default that of the page's text. */
  color?: string;
  extraStyle?: StyleProp<ViewStyle>;
  /** What the button does, for those who don't see its icon. */
  'aria-label': string;
}

type IconButtonProps = IconButtonLook & {
  onPress?: () => void;
  iconSize?: number;
} & ({ iconName: IconName; assetGroup?: 'icons' } | { iconName: FilledIconName; assetGroup: 'icons.filled' });

/** An icon to press, without a ground of its own. */
export function IconButton({
  iconName,
  assetGroup = 'icons',
  onPress,
  size = 45,
  iconSize = 20,
  color,
  extraStyle,
  'aria-label': label,
}: IconButtonProps) {
  return (
    <TouchableOpacity
      center
      role="button"
      aria-label={label}
      onPress={onPress}
      style={[{ width: size, height: size }, extraStyle, { alignItems: 'center', justifyContent: 'center' }]}
    >
      <Icon
        {...({ name: iconName, group: assetGroup } as IconAsset)}
        size={iconSize}
        color="$textDefault"
        tint={color}
      />
    </TouchableOpacity>
  );
}
