import { TextBold } from '@/design-system/components/TextBold';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';

interface CardPartEmptyProps {
  text: string;
  btnText: string;
}

/** What the user hasn't told yet. The card around it is what is pressed. */
export const CardPartEmpty = ({ text, btnText }: CardPartEmptyProps) => (
  <View centerH gap="lg">
    <TextBold text={text} textAlign="center" />
    <Text
      hidden
      br="br100"
      paddingH="xl"
      paddingV="md"
      bg="$backgroundPrimaryHeavy"
      carries="$textDefaultLight"
      type="text80M"
    >
      {btnText}
    </Text>
  </View>
);
