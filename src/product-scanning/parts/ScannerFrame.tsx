import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { useTranslate } from '@/language/useTranslate';
import { useColor } from '@/design-system/colors/colorMode';
import { Icon } from '@/design-system/kit/Icon';
import { TouchableOpacity } from '@/design-system/kit/TouchableOpacity';
import { wantsLessMotion } from '@/design-system/motion/reducedMotion';
import { useScreenMetrics } from '@/platform/device/screen';
import { useScreenHeights } from '@/platform/device/useScreenHeights';

/** The size of the frame for a barcode. That for an ingredient list fills most of the screen. */
const barcodeFrame = { width: 300, height: 150 };

interface ScannerFrameProps {
  isForPhoto: boolean;
  onCapture: () => void;
}

/** The frame in which to hold the pack. */
export function ScannerFrame({ isForPhoto, onCapture }: ScannerFrameProps) {
  const t = useTranslate();
  const shade = useColor()('black', 0.65);
  const { w } = useScreenMetrics();
  const { locHeight } = useScreenHeights();
  const [growth] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const duration = wantsLessMotion() ? 0 : 500;
    const animation = Animated.timing(growth, {
      toValue: isForPhoto ? 1 : 0,
      duration,
      useNativeDriver: false,
    });
    animation.start();
    return () => animation.stop();
  }, [isForPhoto, growth]);
  const between = (small: number, large: number) =>
    growth.interpolate({ inputRange: [0, 1], outputRange: [small, large] });
  const size = {
    width: between(barcodeFrame.width, w(85)),
    height: between(barcodeFrame.height, 0.7 * locHeight),
  };
  return (
    <Animated.View style={[styles.frame, size]}>
      {isForPhoto && (
        <TouchableOpacity
          center
          br="br100"
          margin="lg"
          aria-label={t('scanScreen.photo.title')}
          onPress={onCapture}
          style={[styles.capture, { backgroundColor: shade }]}
        >
          <Icon name="camera" size={40} color="white" />
        </TouchableOpacity>
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  frame: {
    alignItems: 'center',
    justifyContent: 'flex-end',
    flexShrink: 1,
    borderWidth: 4,
    borderRadius: 4,
    borderColor: 'white',
    // The shadow makes the white frame visible on white packs.
    boxShadow: '0 0 14px rgba(0, 0, 0, 0.45)',
  },
  capture: { width: 72, height: 72 },
});
