import { ScrollView, StyleSheet, View, type ViewStyle } from 'react-native';

import { farthest, type PinnedProps, type TableFrameProps } from './tableFrameProps';

/** Scrolls a table in both directions. */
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

/**
 * Keeps its content at an edge of the table (`position: sticky`). That works only within the box around the content,
 * which is therefore very long.
 */
export function Pinned({ edge, children }: PinnedProps) {
  const { box, content, reach } = pinned[edge];
  return (
    <View pointerEvents="box-none" style={box}>
      <View style={content}>{children}</View>
      <View pointerEvents="none" style={reach} />
    </View>
  );
}

/** React Native's types lack the styles that only browsers have. */
const inBrowser = (style: object) => style as ViewStyle;

const styles = StyleSheet.create({
  frame: inBrowser({ overflowX: 'auto' }),
  // Clips the boxes around pinned content, or one could scroll far beyond the table.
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
