import { Switch } from '@/design-system/fields/Switch';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';

interface BinaryDataProps {
  text: string;
  binary: boolean;
  onChange: (binary: boolean) => void;
}

/** The title of a section that can be switched off. */
export const BinaryData = ({ text, binary, onChange }: BinaryDataProps) => (
  <View row centerV spread gap="lg">
    <Text flex type="text65M" heading={2}>
      {text}
    </Text>
    <Switch aria-label={text} value={binary} onValueChange={onChange} />
  </View>
);
