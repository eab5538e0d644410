import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { View } from '@/design-system/kit/View';
import { ContentSkeletonHorizontal } from '@/design-system/skeletons/lists';

/** Cards side by side, which scroll to the edges of the page. */
export const CardRow = ({ children }: { children: ReactNode }) => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
    {children}
  </ScrollView>
);

export const CardRowSkeleton = ({ isLarge }: { isLarge?: boolean }) => (
  <View hidden paddingH="pagePad">
    <ContentSkeletonHorizontal size={isLarge ? 'large' : 'normal'} />
  </View>
);

const styles = StyleSheet.create({
  // Room for the cards' shadows, which a scroller cuts off.
  row: { gap: 12, paddingHorizontal: 12, paddingBottom: 6 },
});
