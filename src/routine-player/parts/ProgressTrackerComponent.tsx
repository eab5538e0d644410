import { Animated, StyleSheet, useWindowDimensions } from 'react-native';

import { CountdownRing } from '@/design-system/progress/CountdownRing';
import { Text } from '@/design-system/kit/Text';
import { textWidth } from '@/design-system/kit/textSize';
import { View } from '@/design-system/kit/View';

import { timeText } from '../playerTasks';
import { useRunClock, type RunProps } from './useRunClock';

/** The time that a task still takes. Each task needs a `key` of its own, which resets the timer. */
export const ProgressTrackerComponent = ({ isSlim, ...run }: RunProps & { isSlim: boolean }) =>
  isSlim ? <ProgressBarTimer {...run} /> : <ProgressCircleTimer {...run} />;

function ProgressCircleTimer(run: RunProps) {
  const { left, seconds } = useRunClock(run);
  const { height } = useWindowDimensions();
  const size = Math.round(height * 0.3 - 40);
  return (
    <View center style={{ height: height * 0.3 }}>
      <CountdownRing left={left} size={size}>
        <Text type="text10BO" role="timer" style={{ fontSize: size * 0.29, lineHeight: size * 0.35 }}>
          {timeText(seconds)}
        </Text>
      </CountdownRing>
    </View>
  );
}

/** A flat timer, which leaves room for the mirror camera, or for the texts on a low screen. */
function ProgressBarTimer(run: RunProps) {
  const { left, seconds } = useRunClock(run);
  return (
    <View row centerV marginH="pagePad">
      <View flex hidden br="br100" bg="$overlayImage" aria-hidden style={styles.track}>
        <Animated.View style={[styles.bar, { transform: [{ scaleX: left }] }]}>
          <View fill bg="$textDarkBlue" />
        </Animated.View>
      </View>
      <Text type="text40BO" role="timer" right style={styles.time}>
        {timeText(seconds)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  track: { height: 12 },
  bar: { height: 12, transformOrigin: 'left' },
  time: { minWidth: textWidth(85) },
});
