import { useMemo, useRef } from 'react';
import type { ScrollView, View } from 'react-native';

/** The types only have `getInnerViewNode`, which the new architecture doesn't support. */
type Scroller = ScrollView & { getInnerViewRef(): View | null };

/** For chips that lead to the sections of a page, wherever these have moved since it was drawn. */
export function useScrollToSection<Key extends string>() {
  const scroller = useRef<Scroller>(null);
  const sections = useRef(new Map<Key, View>());
  return useMemo(
    () => ({
      scroller,
      /** For the `ref` of a section. */
      placeOf: (section: Key) => (view: View | null) => {
        if (view) sections.current.set(section, view);
      },
      scrollToCard(section: Key) {
        const content = scroller.current?.getInnerViewRef();
        if (!content) return;
        sections.current
          .get(section)
          ?.measureLayout(content, (_left, y) => scroller.current?.scrollTo({ y, animated: true }));
      },
    }),
    [],
  );
}
