import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';

/** A small label above a title, such as "Lesson 2". */
export const Pill = ({ children }: { children: string }) => (
  <View row>
    <Text
      type="text90M"
      color="$textPrimary"
      bg="$backgroundPrimaryMedium"
      br="br100"
      paddingH="lg"
      paddingV="xs"
    >
      {children}
    </Text>
  </View>
);
