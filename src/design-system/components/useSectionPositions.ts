import { useMemo, useRef } from 'react';
import type { LayoutChangeEvent, ScrollView } from 'react-native';

/** Where the sections of a scrolling page begin, and the way there. */
export function useSectionPositions<Key extends string>() {
  const scroller = useRef<ScrollView>(null);
  const positions = useRef<Partial<Record<Key, number>>>({});
  return useMemo(
    () => ({
      scroller,
      /** For the `onLayout` of a section. */
      placeOf: (section: Key) => (event: LayoutChangeEvent) => {
        positions.current[section] = event.nativeEvent.layout.y;
      },
      scrollToCard: (section: Key) => {
        const y = positions.current[section];
        if (y !== undefined) scroller.current?.scrollTo({ y, animated: true });
      },
    }),
    [],
  );
}
