import { Icon } from './Icon';
import { TouchableOpacity } from './TouchableOpacity';
import type { IconName } from './useIconPath';
import { View } from './View';
import type { IconButtonLook } from './IconButton';

interface IconButtonOverlayProps extends IconButtonLook {
  iconName: IconName;
  onPressFn?: () => void;
}

/** An icon to press that lies over a picture; `extraStyle` places it there. */
export function IconButtonOverlay({
  iconName,
  onPressFn,
  size = 45,
  color,
  extraStyle,
  'aria-label': label,
}: IconButtonOverlayProps) {
  return (
    <TouchableOpacity role="button" aria-label={label} onPress={onPressFn} style={extraStyle}>
      <View center rounded bg="$overlayImage" style={{ width: size, height: size }}>
        <Icon name={iconName} color="$textDefault" tint={color} />
      </View>
    </TouchableOpacity>
  );
}
