import { useEffect, useState } from 'react';
import { Animated } from 'react-native';

import { useTranslate } from '@/language/useTranslate';
import { Button } from '@/design-system/kit/Button';
import { onNativeDriver, wantsLessMotion } from '@/design-system/motion/reducedMotion';

const pop = [
  { toValue: 1.15, friction: 2, tension: 200 },
  { toValue: 1.08, friction: 3, tension: 150 },
  { toValue: 1.12, friction: 4, tension: 140 },
  { toValue: 1, friction: 6, tension: 50 },
];
const longestPop = 5000;

interface SeeAllLogsTodayBtnProps {
  /** The number of today's logs. */
  n: number;
  onSeePress: () => void;
}

/** A button with the number of today's logs, which pops with each new one. */
export function SeeAllLogsTodayBtn({ n, onSeePress }: SeeAllLogsTodayBtnProps) {
  const t = useTranslate();
  const [scale] = useState(() => new Animated.Value(1));
  useEffect(() => {
    if (n === 0 || wantsLessMotion()) return undefined;
    const springs = pop.map((spring) =>
      Animated.spring(scale, { ...spring, useNativeDriver: onNativeDriver }),
    );
    const animation = Animated.sequence(springs);
    animation.start();
    const timer = setTimeout(() => {
      animation.stop();
      scale.setValue(1);
    }, longestPop);
    return () => {
      clearTimeout(timer);
      animation.stop();
    };
  }, [n, scale]);
  return (
    <Animated.View style={{ alignSelf: 'center', transform: [{ scale }] }}>
      <Button
        size="small"
        bg="$violet"
        icon="chev_down"
        iconRight
        label={t('routines.logsToday', { n, count: n })}
        onPress={onSeePress}
      />
    </Animated.View>
  );
}
