import type { ReactNode } from 'react';

import { Text } from '../kit/Text';
import { View, type ViewProps } from '../kit/View';

interface SectionProps extends ViewProps {
  title: string;
  subtitle?: string;
  /** A small button that leads to everything of which the section shows a part. */
  action?: ReactNode;
  children?: ReactNode;
}

/** One subject of a page: its title, what belongs to it, and the way to more of it. */
export function Section({ title, subtitle, action, children, ...box }: SectionProps) {
  return (
    <View gap="lg" {...box}>
      {action}
      <View centerH gap="xs" paddingH={box.marginH ? 0 : 'pagePad'}>
        <Text type="text50M" color="$textPrimary" center heading={2}>
          {title}
        </Text>
        {!!subtitle && (
          <Text type="text80R" color="$textNeutral" center>
            {subtitle}
          </Text>
        )}
      </View>
      {children}
    </View>
  );
}
