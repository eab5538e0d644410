import type { ReactNode } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { Card } from '@/design-system/kit/Card';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { useToday } from '@/platform/clock/useToday';
import { dayOf, isoWeekday } from '@/platform/clock/calendarDays';
import { weekDays } from '@/routine-core/store/routineProduct';
import { SelectBtnDummy } from '@/routine-core/SelectBtnDummy';
import { MarkedProductCard } from '@/routine-core/MarkedProductCard';

import type { ProductPair } from '../productPairs';

/** The most days of a clash that are listed; more would say nothing new. */
const shownDays = 11;

function Labelled({ label, children }: { label: string; children: ReactNode }) {
  return (
    <View gap="md">
      <Text type="text90M" color="$textNeutralHeavy">
        {label}
      </Text>
      <View row wrap centerV gap="xs">
        {children}
      </View>
    </View>
  );
}

/** Two products that clash, when they meet, and by which ingredients. */
export function PairCard({ product1, product2, overlapDays, overlapWeekDays, interactions }: ProductPair) {
  const t = useTranslate();
  const today = weekDays[isoWeekday(dayOf(useToday())) - 1]!;
  const everyWeekDay = (weekDay: string, n: number) =>
    t('builder.compatibility.overlapping_week_day_n', {
      n,
      count: n,
      week_day: t(`builder.${weekDay}`, { count: n }),
    });
  return (
    <Card gap="lg">
      <Labelled label={t('builder.compatibility.product_pair')}>
        <MarkedProductCard product={product1} addPadding={false} />
        <Text type="text60M" color="$textDangerLight" marginH="xs">
          ×
        </Text>
        <MarkedProductCard product={product2} addPadding={false} />
      </Labelled>
      {overlapDays.length > 0 && (
        <Labelled label={`${t('builder.compatibility.overlapping_days')}, 1 = ${t(`builder.${today}`)}`}>
          {overlapDays.slice(0, shownDays).map((day) => (
            <SelectBtnDummy key={day} selected label={String(day)} />
          ))}
          {overlapDays.length > shownDays && <Text color="$textNeutral">...</Text>}
        </Labelled>
      )}
      {overlapWeekDays.length > 0 && (
        <Labelled label={t('builder.compatibility.overlapping_week_days')}>
          {overlapWeekDays.map(([weekDay, n]) => (
            <SelectBtnDummy key={weekDay} selected label={everyWeekDay(weekDay, n)} />
          ))}
        </Labelled>
      )}
      <Labelled label={t('builder.compatibility.negative_interactions')}>
        {interactions.map(({ ingredient_1, ingredient_2 }) => (
          <View key={ingredient_1 + ingredient_2} bg="$red" br="br100" paddingH="lg" paddingV="xs">
            <Text type="text80R" italic color="$textDangerLight" on="$red">
              {ingredient_1} × {ingredient_2}
            </Text>
          </View>
        ))}
      </Labelled>
    </Card>
  );
}
