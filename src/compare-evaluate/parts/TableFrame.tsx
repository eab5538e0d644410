import { ScrollView, StyleSheet, View, type ViewStyle } from 'react-native';

import { farthest, type PinnedProps, type TableFrameProps } from './tableFrameProps';

/** Scrolls its rows both ways. */
export function TableFrame({ label, onMove, children }: TableFrameProps) {
  return (
    <ScrollView
      tabIndex={0}
      style={styles.frame}
      scrollEventThrottle={8}
      onScroll={({ nativeEvent }) => onMove(nativeEvent.contentOffset)}
    >
      <View role="table" aria-label={label} style={styles.rows}>
        {children}
      </View>
    </ScrollView>
  );
}

/** Stays at an edge of the frame. The browser sees to it, for as long as the box around it reaches. */
export function Pinned({ edge, children }: PinnedProps) {
  const { box, content, reach } = pinned[edge];
  return (
    <View pointerEvents="box-none" style={box}>
      <View style={content}>{children}</View>
      <View pointerEvents="none" style={reach} />
    </View>
  );
}

/** React Native's types don't know what only browsers do. */
const inBrowser = (style: object) => style as ViewStyle;

const styles = StyleSheet.create({
  frame: inBrowser({ overflowX: 'auto' }),
  // The boxes around what is pinned reach beyond the table: nobody shall scroll there.
  rows: inBrowser({ alignSelf: 'flex-start', minWidth: '100%', overflow: 'clip' }),
});

const pinned = {
  left: StyleSheet.create({
    box: { flexDirection: 'row', zIndex: 1, marginRight: -farthest.left },
    content: inBrowser({ position: 'sticky', left: 0 }),
    reach: { width: farthest.left },
  }),
  top: StyleSheet.create({
    box: { zIndex: 2, marginBottom: -farthest.top },
    content: inBrowser({ position: 'sticky', top: 0 }),
    reach: { height: farthest.top },
  }),
};
