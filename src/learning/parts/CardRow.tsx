import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { RowScroller } from '@/design-system/page/RowScroller';
import { View } from '@/design-system/kit/View';
import { ContentSkeletonHorizontal } from '@/design-system/skeletons/lists';

/** A row of cards that scrolls sideways, up to the edges of the page. */
export const CardRow = ({ children }: { children: ReactNode }) => (
  <RowScroller gap={12} contentContainerStyle={styles.row}>
    {children}
  </RowScroller>
);

export const CardRowSkeleton = ({ isLarge }: { isLarge?: boolean }) => (
  <View hidden paddingH="pagePad">
    <ContentSkeletonHorizontal size={isLarge ? 'large' : 'normal'} />
  </View>
);

const styles = StyleSheet.create({
  // Room for the cards' shadows, which a scroller cuts off.
  row: { paddingBottom: 6 },
});
