import { useEffect, useState } from 'react';
import { Animated } from 'react-native';

import { Image } from '../kit/Image';
import { onNativeDriver, useLessMotion } from '../motion/reducedMotion';
import { LoaderScreen } from './LoaderScreen';

interface LoadingVeloraProps {
  addOverlay?: boolean;
  useHollow?: boolean;
}

export function LoadingVelora({ addOverlay = true, useHollow = false }: LoadingVeloraProps) {
  return (
    <LoaderScreen
      overlay={addOverlay}
      bg={addOverlay ? '$overlayImage' : undefined}
      customLoader={<PulsingLogo isHollow={useHollow} />}
    />
  );
}

function PulsingLogo({ isHollow }: { isHollow: boolean }) {
  const [scale] = useState(() => new Animated.Value(1));
  const isStill = useLessMotion();
  useEffect(() => {
    if (isStill) return;
    const to = (toValue: number, duration: number) =>
      Animated.timing(scale, { toValue, duration, useNativeDriver: onNativeDriver });
    const pulse = Animated.loop(Animated.sequence([to(1.5, 1200), to(1, 1800)]));
    pulse.start();
    return () => pulse.stop();
  }, [isStill, scale]);
  return (
    <Animated.View style={{ transform: [{ scale }] }}>
      <Image
        br="br100"
        picture={isHollow ? 'icon_hollow' : 'logo'}
        tint={isHollow ? '$iconPrimary' : undefined}
        style={{ width: 100, height: 100 }}
      />
    </Animated.View>
  );
}
