import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';

import { useTranslate } from '@/language/useTranslate';

import { useColor } from '../colors/colorMode';
import type { ColorToken, GroundToken } from '../colors/colorTable';
import { Text } from '../kit/Text';
import { View } from '../kit/View';

export interface LoaderScreenProps {
  /** With true the loader covers what is below it, with false it takes only its own room, and unset all free room. */
  overlay?: boolean;
  size?: 'small' | 'large';
  color?: ColorToken;
  bg?: GroundToken;
  message?: string;
  /** Shown in place of the spinner; brings its own animation. */
  customLoader?: ReactNode;
}

export function LoaderScreen({
  overlay,
  size = 'large',
  color = 'green30',
  bg,
  message,
  customLoader,
}: LoaderScreenProps) {
  const t = useTranslate();
  const paint = useColor();
  return (
    <View
      center
      gap="md"
      flex={overlay === undefined}
      fill={overlay}
      bg={bg ?? (overlay ? '$overlayImage' : undefined)}
      role="progressbar"
      aria-label={message ?? t('loading')}
      style={overlay && styles.above}
    >
      {customLoader ?? <ActivityIndicator size={size} color={paint(color)} aria-hidden />}
      {!!message && <Text type="text80R">{message}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({ above: { zIndex: 10 } });
