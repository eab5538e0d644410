import { Children, type ReactNode } from 'react';

import { asTitle } from '@/language/asTitle';
import { ScreenSeparator } from '@/design-system/page/ScreenSeparator';
import { Card } from '@/design-system/kit/Card';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';

interface EditorGroupProps {
  title: string;
  /** A button beside the title. */
  action?: ReactNode;
  children: ReactNode;
}

/** Settings that belong together, on one card. */
export function EditorGroup({ title, action, children }: EditorGroupProps) {
  return (
    <View gap="lg">
      <View row wrap centerV spread gap="md">
        <Text type="text50M" color="$textPrimary" shrink heading={2}>
          {asTitle(title)}
        </Text>
        {action}
      </View>
      <Card paddingV={0}>
        {Children.toArray(children).map((row, index) => (
          <View key={index}>
            {index > 0 && <ScreenSeparator space="0" bg="$outlineDefault" />}
            {row}
          </View>
        ))}
      </Card>
    </View>
  );
}
