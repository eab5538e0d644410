import type { ReactNode } from 'react';

import { Text } from '../kit/Text';
import { View } from '../kit/View';

interface ExampleProps {
  name: string;
  /** Shows the examples side by side, as far as there is room. */
  row?: boolean;
  children: ReactNode;
}

export function Example({ name, row, children }: ExampleProps) {
  return (
    <View gap="md" marginB="xl">
      <Text type="text90R" color="$textNeutral" heading={2}>
        {name}
      </Text>
      <View row={row} wrap={row} gap="lg" centerV={row}>
        {children}
      </View>
    </View>
  );
}
