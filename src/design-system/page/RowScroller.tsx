import type { Ref } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';

import { useColumnInset } from '@/platform/device/screen';

interface RowScrollerProps extends Omit<ScrollViewProps, 'horizontal'> {
  ref?: Ref<ScrollView>;
  gap?: number;
  /** Whether the row is inside the page's margin already. */
  isInMargin?: boolean;
}

const pageMargin = 12;

/** A row of cards or chips: it begins with the page's column and runs to the window's edges, however wide that is. */
export function RowScroller({
  gap = 8,
  isInMargin,
  style,
  contentContainerStyle,
  ...scroll
}: RowScrollerProps) {
  const inset = useColumnInset();
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      {...scroll}
      style={[{ flexGrow: 0, marginHorizontal: -inset - (isInMargin ? pageMargin : 0) }, style]}
      contentContainerStyle={[{ gap, paddingHorizontal: inset + pageMargin }, contentContainerStyle]}
    />
  );
}
