import { useEffect, useRef } from 'react';
import {
  Platform,
  ScrollView,
  StyleSheet,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ViewStyle,
} from 'react-native';

import { Text } from '../kit/Text';
import { View } from '../kit/View';

interface WheelProps {
  label: string;
  /** The largest number; the smallest is 0. */
  last: number;
  value: number;
  onChange: (value: number) => void;
}

const rowHeight = 40;
const height = 4 * rowHeight;

/**
 * Milliseconds without a scroll event that count as the end of scrolling, which React Native for the browser doesn't
 * report.
 */
const standstill = 120;

/** A number chosen by turning; the arrow keys turn it too. */
export function Wheel({ label, last, value, onChange }: WheelProps) {
  const wheel = useRef<ScrollView>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const first = useRef(value);

  useEffect(() => {
    wheel.current?.scrollTo({ y: first.current * rowHeight, animated: false });
    return () => clearTimeout(timer.current);
  }, []);

  const followScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const number = Math.min(last, Math.max(0, Math.round(nativeEvent.contentOffset.y / rowHeight)));
    clearTimeout(timer.current);
    timer.current = setTimeout(() => number !== value && onChange(number), standstill);
  };
  const turnByKey = (event: { key: string; preventDefault: () => void }) => {
    const step = { ArrowUp: -1, ArrowDown: 1, PageUp: -10, PageDown: 10 }[event.key];
    if (!step) return;
    event.preventDefault();
    const number = Math.min(last, Math.max(0, value + step));
    wheel.current?.scrollTo({ y: number * rowHeight, animated: false });
    onChange(number);
  };
  const control = {
    role: 'spinbutton',
    tabIndex: 0,
    'aria-label': label,
    'aria-valuenow': value,
    'aria-valuemin': 0,
    'aria-valuemax': last,
    onKeyDown: turnByKey,
  } as object;
  return (
    <View flex gap="sm">
      <Text type="text80M" center aria-hidden>
        {label}
      </Text>
      <View style={{ height }}>
        <View bg="$overlayNeutral" br="br30" style={styles.chosen} />
        <ScrollView
          ref={wheel}
          {...control}
          nestedScrollEnabled
          showsVerticalScrollIndicator={false}
          snapToInterval={rowHeight}
          decelerationRate="fast"
          scrollEventThrottle={16}
          onScroll={followScroll}
          contentContainerStyle={styles.rows}
          style={styles.wheel}
        >
          {Array.from({ length: last + 1 }, (_, number) => (
            <View key={number} center style={styles.row} aria-hidden>
              <Text
                type={number === value ? 'text60M' : 'text70R'}
                color={number === value ? undefined : '$textNeutral'}
              >
                {number}
              </Text>
            </View>
          ))}
        </ScrollView>
      </View>
    </View>
  );
}

const inBrowser = (style: object) => (Platform.OS === 'web' ? (style as ViewStyle) : undefined);

const styles = StyleSheet.create({
  chosen: { position: 'absolute', top: (height - rowHeight) / 2, left: 0, right: 0, height: rowHeight },
  wheel: { ...inBrowser({ scrollSnapType: 'y mandatory' }) },
  rows: { paddingVertical: (height - rowHeight) / 2 },
  row: { height: rowHeight, ...inBrowser({ scrollSnapAlign: 'center' }) },
});
