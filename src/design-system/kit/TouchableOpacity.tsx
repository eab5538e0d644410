import type { Ref } from 'react';
import {
  Platform,
  Pressable,
  StyleSheet,
  type PressableProps,
  type PressableStateCallbackType,
  type StyleProp,
  type View,
  type ViewStyle,
} from 'react-native';

import { useStyleMode } from '../colors/livePaint';
import type { BoxTokens } from './boxTokens';
import { pressBySpaceBar } from './pressBySpaceBar';
import { useThrottledPress } from './useThrottledPress';
import { boxStyle } from './View';

export interface TouchableOpacityProps extends BoxTokens, Omit<PressableProps, keyof BoxTokens | 'style'> {
  activeOpacity?: number;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<View>;
}

/** React Native's own type lacks `hovered`, which is only set in a browser. */
type Touch = PressableStateCallbackType & { hovered?: boolean };

/** React Native ignores `aria-pressed` and `aria-current`; a phone's screen reader calls both "selected". */
function stateOnPhones(props: object) {
  const { 'aria-pressed': isPressed, 'aria-current': isCurrent } = props as Record<string, unknown>;
  const isChosen = isPressed ?? isCurrent;
  return Platform.OS === 'web' || isChosen === undefined ? undefined : { 'aria-selected': Boolean(isChosen) };
}

/** A box that can be pressed: a button by role unless it says otherwise. */
export function TouchableOpacity({ style, activeOpacity = 0.7, onPress, ...props }: TouchableOpacityProps) {
  const [tokens, rest] = boxStyle(props, useStyleMode());
  const press = useThrottledPress(onPress);
  return (
    <Pressable
      role={onPress ? 'button' : undefined}
      {...pressBySpaceBar(props.role, press)}
      {...stateOnPhones(rest)}
      {...rest}
      onPress={press}
      style={({ pressed, hovered }: Touch) => [
        styles.words,
        tokens,
        style,
        hovered && styles.hovered,
        pressed && { opacity: activeOpacity },
      ]}
    />
  );
}

const styles = StyleSheet.create({
  // In a browser a double click would select the label.
  words: { userSelect: 'none' },
  // Less contrast moves a colour towards grey: darker on a light page, lighter on a dark one.
  hovered: { filter: 'contrast(0.92)' },
});
