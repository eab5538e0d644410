import { useEffect, useState } from 'react';
import { Animated } from 'react-native';

import { Text } from '@/design-system/kit/Text';
import { TouchableOpacity } from '@/design-system/kit/TouchableOpacity';
import { View } from '@/design-system/kit/View';
import { onNativeDriver, useLessMotion } from '@/design-system/motion/reducedMotion';
import { useTranslate } from '@/language/useTranslate';

import type { Satisfaction } from '../feedbacks';

const emojis: Record<Satisfaction, string> = { 1: '😖', 2: '😔', 3: '😐', 4: '😌', 5: '🤩' };
const scale = [1, 2, 3, 4, 5] as const;

interface RatingSelectProps {
  satisfaction?: Satisfaction;
  onChange: (satisfaction: Satisfaction) => void;
}

/** Five faces to choose from, and what the chosen one means. */
export function RatingSelect({ satisfaction, onChange }: RatingSelectProps) {
  const t = useTranslate();
  return (
    <View gap="lg">
      <View row role="radiogroup" aria-label={t('feedbackpage.satisfaction')}>
        {scale.map((value) => (
          <TouchableOpacity
            key={value}
            flex
            center
            role="radio"
            aria-checked={value === satisfaction}
            aria-label={t(`feedbackpage.satisfactionMapper.${value}`)}
            onPress={() => onChange(value)}
            style={{ minHeight: 60 }}
          >
            <Face emoji={emojis[value]} isChosen={value === satisfaction} />
          </TouchableOpacity>
        ))}
      </View>
      {satisfaction && (
        <View selfCenter br="br100" bg="$violet" paddingH="xl" paddingV="md">
          <Text type="text80R" italic center color="$textPrimary" on="$violet" aria-hidden>
            {t(`feedbackpage.satisfactionMapper.${satisfaction}`)}
          </Text>
        </View>
      )}
    </View>
  );
}

/** An emoji that pops when it is chosen, and then stays a little larger than the others. */
function Face({ emoji, isChosen }: { emoji: string; isChosen: boolean }) {
  const isStill = useLessMotion();
  const [size] = useState(() => new Animated.Value(isChosen ? 1.15 : 1));
  useEffect(() => {
    const toValue = isChosen ? 1.15 : 1;
    if (isStill) size.setValue(toValue);
    else Animated.spring(size, { toValue, friction: 4, useNativeDriver: onNativeDriver }).start();
  }, [isChosen, isStill, size]);
  return (
    <Animated.View style={{ opacity: isChosen ? 1 : 0.3, transform: [{ scale: size }] }}>
      <Text style={{ fontSize: 40, lineHeight: 52 }}>{emoji}</Text>
    </Animated.View>
  );
}
