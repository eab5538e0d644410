import { Children, Fragment, isValidElement, type ReactNode } from 'react';

import { Card } from '../kit/Card';
import { Text } from '../kit/Text';
import { View, type ViewProps } from '../kit/View';

interface RowGroupProps extends ViewProps {
  title?: string;
  /** `GroupedRow`s, or rows of your own. */
  children: ReactNode;
}

/** Rows of one subject in one card, parted by hairlines: settings, or a list to choose from. */
export function RowGroup({ title, children, ...box }: RowGroupProps) {
  return (
    <View gap="sm" {...box}>
      {!!title && (
        <Text
          type="text90M"
          uppercase
          color="$textNeutralHeavy"
          marginL="lg"
          heading={2}
          style={{ letterSpacing: 0.8 }}
        >
          {title}
        </Text>
      )}
      <Card padding={0} hidden>
        {Children.toArray(children).map((row, place) => (
          <Fragment key={isValidElement(row) ? row.key : place}>
            {place > 0 && <View bg="$outlineDefault" marginL="lg" style={{ height: 1 }} />}
            {row}
          </Fragment>
        ))}
      </Card>
    </View>
  );
}
