import type { ReactNode } from 'react';

import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { pageWidth, useScreenMetrics } from '@/platform/device/screen';

import { Pinned } from './TableFrame';

interface ComparisonTableSectionProps {
  title?: string;
  subtitle?: string;
  children?: ReactNode;
}

/** Rows under a heading that stays in view while they scroll sideways. */
export function ComparisonTableSection({ title, subtitle, children }: ComparisonTableSectionProps) {
  const width = Math.min(useScreenMetrics().width_full, pageWidth);
  if (!title && !subtitle) return children;
  return (
    <>
      <Pinned edge="left">
        <View role="row">
          <View role="cell" center bottom padding="md" style={{ width, minHeight: 70 }}>
            {!!title && (
              <Text type="text60M" color="$textPrimary" center heading={2}>
                {title}
              </Text>
            )}
            {!!subtitle && (
              <Text type="text80R" center>
                {subtitle}
              </Text>
            )}
          </View>
        </View>
      </Pinned>
      {children}
    </>
  );
}
