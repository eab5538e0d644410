import { useMemo } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { Icon } from '@/design-system/kit/Icon';
import { Text } from '@/design-system/kit/Text';
import type { IconName } from '@/design-system/kit/useIconPath';
import { View } from '@/design-system/kit/View';
import { useToday } from '@/platform/clock/useToday';
import type { ProductSchedule } from '@/server-access/endpoints/routines';

import { ApplicationDays } from './ApplicationDays';
import { planAhead } from './planRoutine';
import type { RoutineProduct } from '../store/routineProduct';
import { MarkedProductCard } from '../MarkedProductCard';

/** Days to plan ahead: the longest interval is seven months, and its start can be put off by ten days. */
const longestPause = 7 * 31 + 10;

interface ProductCardScheduleProps {
  /** The product, with the one that takes turns with it as `rotation_product`. */
  product: RoutineProduct;
  /** Leaves out the time of day and the frequency. */
  renderCompact?: boolean;
}

/** When a product of a routine is used: in which half of the day, how often, and on which of the next days. */
export function ProductCardSchedule({ product, renderCompact }: ProductCardScheduleProps) {
  const today = useToday();
  const { schedule, rotation_product: partner } = product;
  const [days, partnerDays] = useMemo(() => {
    const ahead = planAhead(partner ? [product, partner] : [product], longestPause, { today });
    return [product, partner].map((one) => (one && ahead.get(one.id)?.days) ?? []);
  }, [product, partner, today]);
  return (
    <View gap="md">
      <View row gap="lg">
        <MarkedProductCard product={product} />
        {partner && <MarkedProductCard product={partner} />}
      </View>
      {!renderCompact && <TimeAndFrequency schedule={schedule} />}
      {days!.length > 0 && (
        <ApplicationDays applicationDays={days!} partnerDays={partnerDays} renderCompact={renderCompact} />
      )}
    </View>
  );
}

function timeKey({ am, pm }: Partial<ProductSchedule>) {
  if (am && pm) return 'builder.preview.morning_evening';
  if (am) return 'builder.preview.morning';
  return pm ? 'builder.preview.evening' : 'builder.missing';
}

function TimeAndFrequency({ schedule }: Pick<RoutineProduct, 'schedule'>) {
  const t = useTranslate();
  const { freq, am, pm } = schedule;
  const isShownBelow = freq === 'interval' || freq === 'rotation';
  return (
    <View gap="sm">
      <Fact icon="time" text={t(timeKey({ am, pm }))} isMissing={am === false && pm === false} />
      {!isShownBelow && (
        <Fact icon="calendar" text={t(freq ? `builder.${freq}` : 'builder.missing')} isMissing={!freq} />
      )}
    </View>
  );
}

const Fact = ({ icon, text, isMissing }: { icon: IconName; text: string; isMissing: boolean }) => (
  <View row centerV gap="md">
    <Icon name={icon} size={16} color={isMissing ? '$iconDanger' : undefined} />
    <Text type="text80R" color={isMissing ? '$textDanger' : undefined}>
      {text}
    </Text>
  </View>
);
