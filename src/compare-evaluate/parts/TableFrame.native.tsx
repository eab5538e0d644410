import { createContext, use, useState } from 'react';
import { Animated, StyleSheet, View, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';

import { farthest, type PinnedProps, type TableFrameProps } from './tableFrameProps';

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

const createOffsets = () => ({ left: new Animated.Value(0), top: new Animated.Value(0) });

const Offsets = createContext<ReturnType<typeof createOffsets> | null>(null);

/** Scrolls a table in both directions: by two scroll views, since phones have none that does both. */
export function TableFrame({ label, onMove, children }: TableFrameProps) {
  const [offsets] = useState(createOffsets);
  const sideways = Animated.event([{ nativeEvent: { contentOffset: { x: offsets.left } } }], {
    useNativeDriver: true,
    listener: ({ nativeEvent }: ScrollEvent) => onMove({ x: nativeEvent.contentOffset.x }),
  });
  const down = Animated.event([{ nativeEvent: { contentOffset: { y: offsets.top } } }], {
    useNativeDriver: true,
    listener: ({ nativeEvent }: ScrollEvent) => onMove({ y: nativeEvent.contentOffset.y }),
  });
  return (
    <Offsets value={offsets}>
      <Animated.ScrollView scrollEventThrottle={8} onScroll={down}>
        <Animated.ScrollView horizontal bounces={false} scrollEventThrottle={8} onScroll={sideways}>
          <View role="table" aria-label={label}>
            {children}
          </View>
        </Animated.ScrollView>
      </Animated.ScrollView>
    </Offsets>
  );
}

/** Keeps its content at an edge of the table, by moving it as far as the table is scrolled. */
export function Pinned({ edge, children }: PinnedProps) {
  const reach = [0, farthest[edge]];
  const shift = use(Offsets)?.[edge].interpolate({
    inputRange: reach,
    outputRange: reach,
    extrapolate: 'clamp',
  });
  if (!shift) throw new Error('Only what stands in a TableFrame can be pinned');
  const transform = edge === 'left' ? [{ translateX: shift }] : [{ translateY: shift }];
  return <Animated.View style={[styles[edge], { transform }]}>{children}</Animated.View>;
}

const styles = StyleSheet.create({
  left: { flexDirection: 'row', zIndex: 1 },
  top: { zIndex: 2 },
});
