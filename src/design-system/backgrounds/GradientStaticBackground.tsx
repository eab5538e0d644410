import { LinearGradient } from 'expo-linear-gradient';
import { memo } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';

import { useIsAm } from '@/platform/clock/useIsAm';

import { useColor, useKitMode } from '../colors/colorMode';
import type { ColorToken } from '../colors/colorTable';
import { Image } from '../kit/Image';
import { View } from '../kit/View';
import { GradientView } from './GradientView';

interface Sky {
  main: ColorToken;
  top: ColorToken;
  bottom: ColorToken;
}

/** Colours of the sky, on which text must be readable: light in the light mode, and dark in the dark one. */
const skies = {
  morning: {
    light: { main: 'lightBlue60', top: 'lightBlue50', bottom: 'lightBlue80' },
    dark: { main: 'grey5', top: 'grey1', bottom: 'grey10' },
  },
  evening: {
    light: { main: 'darkBlue70', top: 'darkBlue70', bottom: 'darkBlue80' },
    dark: { main: 'darkBlue5', top: 'darkBlue1', bottom: 'darkBlue10' },
  },
} satisfies Record<string, Record<string, Sky>>;

/** Sizes of the pattern's tiles, which are repeated on wide screens. Birds fill only the upper part of theirs. */
const tiles = { birdPattern: { width: 280, height: 280 }, sparkle: { width: 150, height: 120 } };

/** The sky of the hour, behind the content of a whole screen: place it as the first child. */
export const GradientStaticBackground = memo(function GradientStaticBackground() {
  const mode = useKitMode();
  const isAm = useIsAm();
  const color = useColor();
  const { width, height } = useWindowDimensions();
  const picture = isAm ? 'birdPattern' : 'sparkle';
  const sky = skies[isAm ? 'morning' : 'evening'][mode];
  return (
    <View style={[styles.sky, { width, height }]} aria-hidden>
      <GradientView mainColor={sky.main} />
      <View row hidden style={[styles.pattern, { opacity: mode === 'light' ? 0.25 : 0.3 }]}>
        {Array.from({ length: Math.ceil(width / tiles[picture].width) }, (_, place) => (
          <Image key={place} picture={picture} style={tiles[picture]} />
        ))}
      </View>
      <LinearGradient colors={[color(sky.top, 0.7), color(sky.top, 0)]} style={styles.topFade} />
      <LinearGradient colors={[color(sky.bottom, 0), color(sky.bottom, 0.7)]} style={styles.bottomFade} />
    </View>
  );
});

const styles = StyleSheet.create({
  // Below everything on the page, also below the swirls, whose z-index is negative too.
  sky: { position: 'absolute', top: 0, left: 0, zIndex: -20, pointerEvents: 'none' },
  pattern: { position: 'absolute', top: 0, width: '100%', height: 120 },
  topFade: { position: 'absolute', top: 0, width: '100%', height: 100 },
  bottomFade: { position: 'absolute', bottom: 0, width: '100%', height: 300 },
});
