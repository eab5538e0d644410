import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';

import { getComplexityEmoji } from '../routineTemplate';

export const ComplexityEmoji = ({ complexity }: { complexity: string | undefined }) => (
  <View center aria-hidden br="br100" bg="$violet" style={{ width: 44, height: 44 }}>
    <Text style={{ fontSize: 22, lineHeight: 28 }}>{getComplexityEmoji(complexity)}</Text>
  </View>
);
