import { Text } from '@/design-system/kit/Text';
import { TouchableOpacity } from '@/design-system/kit/TouchableOpacity';

interface AnswerPillProps {
  label: string;
  isSelected: boolean;
  /** Whether the button stands on the page itself, and not on a card. */
  isRaised?: boolean;
  onPress: () => void;
}

/** A button for one of a question's answers. */
export function AnswerPill({ label, isSelected, isRaised, onPress }: AnswerPillProps) {
  const plain = isRaised ? '$backgroundDefaultLight' : '$backgroundElevatedLight';
  const ground = isSelected ? '$backgroundPrimaryMedium' : plain;
  return (
    <TouchableOpacity
      center
      paddingH="lg"
      paddingV="md"
      br="br70"
      bg={ground}
      shadow={isRaised ? 'sh10' : undefined}
      outline={isSelected ? '$outlinePrimary' : '$transparent'}
      role="radio"
      aria-checked={isSelected}
      onPress={onPress}
      style={{ minHeight: 48 }}
    >
      <Text
        center
        type={isSelected ? 'text70M' : 'text70R'}
        lineHeight={20}
        color={isSelected ? '$textPrimary' : '$textDefault'}
        on={ground}
      >
        {label}
      </Text>
    </TouchableOpacity>
  );
}
