import { memo } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';

import { dotKinds } from '../dayDots';

/** Explains the colours of the calendar's dots. */
export const CalendarLegend = memo(function CalendarLegend() {
  const t = useTranslate();
  return (
    <View row wrap centerH bg="$overlayCard" br="br30" padding="md" style={{ columnGap: 10, rowGap: 4 }}>
      {dotKinds.map(({ key, color }) => (
        <View key={key} row centerV gap="xs">
          <View br="br100" bg={color} style={{ width: 8, height: 8 }} />
          <Text type="text90R" color="$textNeutralHeavy" on="$overlayCard">
            {t(`routineCalendar.${key}`)}
          </Text>
        </View>
      ))}
    </View>
  );
});
