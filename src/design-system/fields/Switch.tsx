import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { onNativeDriver, wantsLessMotion } from '../motion/reducedMotion';
import { TouchableOpacity } from '../kit/TouchableOpacity';
import { View } from '../kit/View';

export interface SwitchProps {
  value: boolean;
  onValueChange: (value: boolean) => void;
  disabled?: boolean;
  'aria-label': string;
}

export function Switch({ value, onValueChange, disabled, 'aria-label': label }: SwitchProps) {
  const [position] = useState(() => new Animated.Value(value ? 1 : 0));
  useEffect(() => {
    Animated.timing(position, {
      toValue: value ? 1 : 0,
      duration: wantsLessMotion() ? 0 : 140,
      useNativeDriver: onNativeDriver,
    }).start();
  }, [position, value]);
  const translateX = position.interpolate({ inputRange: [0, 1], outputRange: [0, 20] });
  return (
    <TouchableOpacity
      role="switch"
      aria-checked={value}
      aria-label={label}
      aria-disabled={disabled}
      disabled={disabled}
      hitSlop={8}
      br="br100"
      bg={value ? '$backgroundPrimaryHeavy' : '$backgroundNeutralIdle'}
      padding={3}
      onPress={() => onValueChange(!value)}
      style={[styles.track, disabled && styles.off]}
    >
      <Animated.View style={{ transform: [{ translateX }] }}>
        <View br="br100" bg="white" style={styles.thumb} />
      </Animated.View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  track: { width: 48, height: 28 },
  thumb: { width: 22, height: 22 },
  off: { opacity: 0.4 },
});
