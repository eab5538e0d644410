import { Icon } from '../kit/Icon';
import { Text } from '../kit/Text';
import type { IconName } from '../kit/useIconPath';
import { View, type ViewProps } from '../kit/View';

interface IconOverlayProps {
  size?: number;
  /** The colour value of the icon; by default that of the page's text. */
  color?: string;
  /** Props of the tile, such as its background. */
  extraStyle?: ViewProps;
}

/** An icon, or an emoji, in the middle of a tile. */
export function IconOverlay({
  iconName,
  size = 45,
  color,
  extraStyle,
  isEmoji = false,
}: IconOverlayProps & ({ iconName: IconName; isEmoji?: false } | { iconName: string; isEmoji: true })) {
  return (
    <View center br="br40" {...extraStyle} style={[{ width: size, height: size }, extraStyle?.style]}>
      {isEmoji ? (
        <Text style={{ fontSize: size * 0.5, lineHeight: size * 0.7 }}>{iconName}</Text>
      ) : (
        <Icon name={iconName as IconName} color="$textDefault" tint={color} />
      )}
    </View>
  );
}
