import type { ReactNode, Ref } from 'react';
import {
  ActivityIndicator,
  type PressableProps,
  type StyleProp,
  type View,
  type ViewStyle,
} from 'react-native';

import { useColor } from '../colors/colorMode';
import type { ColorToken, GroundToken } from '../colors/colorTable';
import { useStyleMode } from '../colors/livePaint';
import type { BoxTokens } from './boxTokens';
import { Icon } from './Icon';
import { createStyler } from './styler';
import { Text } from './Text';
import { TouchableOpacity } from './TouchableOpacity';
import { assetOf, type IconChoice } from './useIconPath';

const sizes = {
  xSmall: { minHeight: 28, paddingHorizontal: 10, gap: 4 },
  small: { minHeight: 36, paddingHorizontal: 14, gap: 6 },
  medium: { minHeight: 44, paddingHorizontal: 18, gap: 8 },
  large: { minHeight: 52, paddingHorizontal: 24, gap: 8 },
  /** For screens that are used at arm's length, with busy hands. */
  huge: { minHeight: 64, paddingHorizontal: 32, gap: 12 },
} as const;

/** Extends the touch area of small buttons to 44 points. */
const touchRoom = { xSmall: 8, small: 4, medium: 0, large: 0, huge: 0 } as const;

const labelTypes = { xSmall: 'sm', small: 'sm', medium: 'sm', large: 'md', huge: 'xl' } as const;

interface ButtonLook {
  size?: keyof typeof sizes;
  bg?: GroundToken;
  /** Colour of the label; by default white or dark, whichever can be read on `bg`. */
  color?: ColorToken;
  /** A border in place of a background; a colour token is for both border and label. */
  outline?: boolean | ColorToken;
  /** Neither background nor border. */
  ghost?: boolean;
  disabled?: boolean | null;
}

export interface ButtonProps
  extends
    Omit<BoxTokens, keyof ButtonLook>,
    ButtonLook,
    Omit<PressableProps, keyof BoxTokens | 'style' | 'children' | 'disabled'> {
  label?: string;
  icon?: IconChoice;
  iconSize?: number;
  iconColor?: ColorToken;
  iconRight?: boolean;
  /** Shows a spinner and can't be pressed, while the button's action is under way. */
  busy?: boolean;
  fullWidth?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
  ref?: Ref<View>;
}

function labelColor({ bg, color, outline, ghost, disabled }: ButtonLook): ColorToken {
  if (disabled) return '$textNeutral';
  if (color) return color;
  if (typeof outline === 'string') return outline;
  if (outline || ghost) return '$textPrimary';
  if (bg === '$backgroundWarningHeavy') return 'blackish';
  return bg && lightGrounds.test(bg) ? '$textDefault' : '$textDefaultLight';
}

/** Backgrounds close to the page's own colour, on which the label has the colour of the page's text. */
const lightGrounds =
  /Light$|Medium$|Elevated|Default$|Neutral$|^\$(white|whitish|bg|input|green|red|amber|yellow|violet|lightBlue)$/;

const buttonStyle = createStyler<ButtonLook, ViewStyle>(
  { size: true, bg: true, color: true, outline: true, ghost: true, disabled: true },
  (look, paints) => {
    const { size = 'medium', bg = '$backgroundPrimaryHeavy', outline, ghost, disabled } = look;
    const isFilled = !outline && !ghost;
    const ground = disabled ? paints.color('$backgroundNeutralMedium') : paints.fill(bg, labelColor(look));
    return {
      ...sizes[size],
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 999,
      paddingVertical: ghost ? 8 : 4,
      backgroundColor: isFilled ? ground : look.bg && paints.color(look.bg),
      borderWidth: outline ? 1 : 0,
      borderColor: outline ? paints.color(outline === true ? '$outlinePrimary' : outline) : undefined,
    };
  },
);

export function Button({
  label,
  icon,
  iconSize,
  iconColor,
  iconRight,
  busy,
  fullWidth,
  style,
  children,
  ...props
}: ButtonProps) {
  const isOff = props.disabled || busy;
  const [look, rest] = buttonStyle(props, useStyleMode());
  const ink = labelColor(props);
  const color = useColor();
  const picture = busy ? (
    <ActivityIndicator size="small" color={color(ink)} aria-hidden />
  ) : (
    icon && (
      <Icon
        {...assetOf(icon)}
        size={iconSize ?? (props.size === 'huge' ? 28 : 18)}
        color={iconColor ?? (props.ghost && !label ? '$iconNeutral' : ink)}
      />
    )
  );
  return (
    <TouchableOpacity
      hitSlop={touchRoom[props.size ?? 'medium']}
      {...rest}
      role="button"
      disabled={isOff}
      aria-disabled={isOff ? true : undefined}
      aria-busy={busy}
      style={[look, fullWidth && { alignSelf: 'stretch' }, style]}
    >
      {!iconRight && picture}
      {label !== undefined && (
        <Text
          type={labelTypes[props.size ?? 'medium']}
          fontWeight={500}
          color={ink}
          on={props.disabled ? '$backgroundNeutralMedium' : undefined}
          center
          shrink
          style={{ letterSpacing: 0.5 }}
        >
          {label}
        </Text>
      )}
      {children}
      {iconRight && picture}
    </TouchableOpacity>
  );
}
