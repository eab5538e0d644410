import { Icon } from '@/design-system/kit/Icon';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';

/** One thing that speaks for an ingredient, or against it. */
export function ProConPair({ pro = false, text }: { pro?: boolean; text: string }) {
  return (
    <View row gap="md">
      <Icon name={pro ? 'success' : 'close'} size={18} color={pro ? '$iconSuccess' : '$iconDangerLight'} />
      <Text flex type="text80R">
        {text}
      </Text>
    </View>
  );
}
