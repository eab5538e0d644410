import { Icon } from '../kit/Icon';
import { Text } from '../kit/Text';
import { View } from '../kit/View';

interface ProConPairProps {
  pro?: boolean;
  text: string;
  /** Round marks for what somebody has checked, plain ones for a mere list. */
  group?: 'icons' | 'icons.filled';
}

/** One thing that speaks for something, or against it. */
export function ProConPair({ pro = false, text, group = 'icons' }: ProConPairProps) {
  return (
    <View row gap="md">
      <Icon
        group={group}
        name={pro ? 'success' : 'close'}
        size={18}
        color={pro ? '$iconSuccess' : '$iconDangerLight'}
      />
      <Text flex type="text80R">
        {text}
      </Text>
    </View>
  );
}
