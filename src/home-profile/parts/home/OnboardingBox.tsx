import { useTranslate } from '@/language/useTranslate';
import { Icon } from '@/design-system/kit/Icon';
import { Text } from '@/design-system/kit/Text';
import { TouchableOpacity } from '@/design-system/kit/TouchableOpacity';

interface OnboardingBoxProps {
  title: string;
  isCompleted: boolean;
  navTo: () => void;
}

/** One of a new user's first steps. A completed one is crossed out, and can still be opened. */
export function OnboardingBox({ title, isCompleted, navTo }: OnboardingBoxProps) {
  const t = useTranslate();
  return (
    <TouchableOpacity
      row
      centerV
      gap="md"
      br="br30"
      paddingH="lg"
      paddingV="md"
      bg={isCompleted ? '$overlayCard' : '$backgroundDefaultLight'}
      aria-label={isCompleted ? `${title}: ${t('done')}` : title}
      onPress={navTo}
      style={{ minHeight: 50 }}
    >
      <Icon
        group="icons.filled"
        name="success"
        size={22}
        color={isCompleted ? '$iconPrimary' : '$iconDisabled'}
      />
      <Text
        flex
        type={isCompleted ? 'text70L' : 'text70M'}
        lineHeight={20}
        numberOfLines={3}
        color={isCompleted ? '$textNeutralHeavy' : '$textDefault'}
        style={isCompleted && { textDecorationLine: 'line-through' }}
      >
        {title}
      </Text>
    </TouchableOpacity>
  );
}
