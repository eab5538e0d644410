import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';

import type { ColorToken } from '../colors/colorTable';
import { Icon } from './Icon';
import { Text } from './Text';
import { assetOf, type IconChoice } from './useIconPath';
import { View, type ViewProps } from './View';

export interface BadgeProps extends Omit<ViewProps, 'children'> {
  /** Without label and icon a badge is a dot. */
  label?: string | number;
  icon?: IconChoice;
  color?: ColorToken;
  size?: number;
  labelStyle?: StyleProp<TextStyle>;
  /** Content in place of icon and label. */
  customElement?: ReactNode;
}

export function Badge({
  label,
  icon,
  bg = '$backgroundDangerHeavy',
  color = '$textDefaultLight',
  size = 20,
  labelStyle,
  customElement,
  style,
  ...box
}: BadgeProps) {
  const isDot = label === undefined && !icon && !customElement;
  // For contrast, a coloured label is adapted to the badge's background; to a plain label the background is adapted.
  const isPlain = color === '$textDefaultLight';
  const dimensions = isDot ? { width: 10, height: 10 } : { minWidth: size, minHeight: size };
  return (
    <View
      row
      center
      gap="xs"
      br="br100"
      bg={bg}
      carries={isPlain && label !== undefined ? color : undefined}
      paddingH={isDot ? 0 : 'sm'}
      {...box}
      style={[dimensions, style]}
    >
      {customElement ?? (
        <>
          {icon && <Icon {...assetOf(icon)} size={size * 0.65} color={color} />}
          {label !== undefined && (
            <Text
              shrink
              type="text90R"
              color={color}
              on={isPlain ? undefined : bg}
              style={[styles.label, labelStyle]}
            >
              {label}
            </Text>
          )}
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ label: { letterSpacing: 0.7 } });
