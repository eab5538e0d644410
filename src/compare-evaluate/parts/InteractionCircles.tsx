import { StyleSheet } from 'react-native';

import type { ColorToken } from '@/design-system/colors/colorTable';
import { Text, type TextProps } from '@/design-system/kit/Text';
import { TouchableOpacity } from '@/design-system/kit/TouchableOpacity';
import type { CompatibilityPair } from '@/product-knowledge/ingredients/ingredientCompatibility';

import { useStore } from '../pairContext';

const schemes = {
  green: ['$backgroundSuccessHeavy', '$textSuccess'],
  red: ['$backgroundDangerHeavy', '$textDanger'],
} as const satisfies Record<string, [heavy: ColorToken, ink: ColorToken]>;

interface InteractionCircleProps {
  count: number;
  colorScheme: keyof typeof schemes;
}

/** One element for text and circle, because a large table renders hundreds of them while it scrolls. */
function InteractionCircle({ count, colorScheme }: InteractionCircleProps) {
  const [heavy, ink] = schemes[colorScheme];
  const look: TextProps =
    count > 0 ? { bg: heavy, carries: '$white' } : { bg: '$backgroundElevatedLight', color: ink };
  return (
    <Text type="text90M" center hidden br="br100" lineHeight={24} {...look} style={styles.circle}>
      {count}
    </Text>
  );
}

interface InteractionCirclesProps {
  /** The names of both products. */
  label: string;
  pair: readonly [productId: number, otherId: number];
  interactionCount?: CompatibilityPair['interaction_count'];
}

/** How many ingredients of two products go together, and how many clash. A press explains which. */
export function InteractionCircles({ label, pair, interactionCount }: InteractionCirclesProps) {
  const setModal = useStore((state) => state.setModal);
  const { positive = 0, negative = 0 } = interactionCount ?? {};
  return (
    <TouchableOpacity
      flex
      row
      center
      gap="xs"
      aria-label={`${label}: +${positive}, −${negative}`}
      onPress={() => setModal(...pair)}
      style={styles.cell}
    >
      <InteractionCircle count={positive} colorScheme="green" />
      <InteractionCircle count={negative} colorScheme="red" />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  circle: { width: 24, height: 24 },
  cell: { alignSelf: 'stretch' },
});
