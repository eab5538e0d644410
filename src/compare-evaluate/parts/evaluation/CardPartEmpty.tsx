import { TextBold } from '@/design-system/texts/TextBold';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';

interface CardPartEmptyProps {
  text: string;
  btnText: string;
}

/** Asks for answers that the profile lacks. What looks like a button isn't one: the whole card can be pressed. */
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
