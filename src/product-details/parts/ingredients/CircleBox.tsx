import { StyleSheet } from 'react-native';

import { useColor } from '@/design-system/colors/colorMode';
import type { ColorToken } from '@/design-system/colors/colorTable';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';

type Fill = readonly [color: ColorToken, opacity?: number];

/** The colours of ingredient marks, by kind and value; a value without a colour is an empty circle. */
export const colorCodes = {
  surfactant: {
    0: ['$backgroundSuccessHeavy'],
    1: ['lime30'],
    2: ['orange30'],
    3: ['$backgroundDangerHeavy'],
  },
  uv: {
    low: ['$backgroundDefaultLight'],
    medium: ['green30', 0.5],
    high: ['green30', 0.7],
    'very high': ['green30', 0.9],
    'extremely high': ['green30', 1],
    chemical: ['blue30'],
    mineral: ['purple30'],
  },
} as const satisfies Record<string, Readonly<Record<string, Fill>>>;

interface CircleBoxProps {
  /** The value that decides the circle's colour. */
  d: string | number;
  text?: string;
  sideW: number;
  colorCode: keyof typeof colorCodes;
}

/** A value as a coloured circle above its name. */
export function CircleBox({ d, text, sideW, colorCode }: CircleBoxProps) {
  const color = useColor();
  const fill = (colorCodes[colorCode] as Readonly<Record<string, Fill>>)[d];
  return (
    <View centerH gap={2} style={{ width: sideW }}>
      <View br="br100" outline style={[styles.circle, fill && { backgroundColor: color(...fill) }]} />
      <Text type="text100R" center color="$textNeutral" style={styles.text}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  circle: { width: 20, height: 20 },
  text: { lineHeight: 14 },
});
