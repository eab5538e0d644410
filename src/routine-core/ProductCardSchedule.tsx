import { useMemo } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { Icon } from '@/design-system/kit/Icon';
import { Text } from '@/design-system/kit/Text';
import type { IconName } from '@/design-system/kit/useIconPath';
import { View } from '@/design-system/kit/View';
import { useToday } from '@/platform/clock/useToday';
import type { ProductSchedule } from '@/server-access/endpoints/routines';

import { ApplicationDays } from './ApplicationDays';
import { SimpleProductCard, type SimpleProduct } from './SimpleProductCard';
import { upcomingDays } from './upcomingDays';

interface ProductCardScheduleProps extends SimpleProduct {
  schedule?: ProductSchedule | null;
  /** Takes turns with the product. */
  rotation_product?: SimpleProduct | null;
  rotation_interval?: number | null;
  /** The products and their days alone. */
  renderCompact?: boolean;
}

/** When a product of a routine is used: in which half of the day, how often, and on which of the next days. */
export function ProductCardSchedule({
  schedule,
  rotation_product: partner,
  rotation_interval,
  renderCompact,
  ...product
}: ProductCardScheduleProps) {
  const today = useToday();
  const days = useMemo(() => upcomingDays(schedule, today), [schedule, today]);
  return (
    <View gap="md">
      <View row gap="lg">
        <SimpleProductCard {...product} />
        {(partner?.name || partner?.brand) && <SimpleProductCard {...partner} />}
      </View>
      {!renderCompact && <TimeAndFrequency schedule={schedule} />}
      {days.length > 0 && (
        <ApplicationDays
          applicationDays={days}
          renderCompact={renderCompact}
          rotation_interval={rotation_interval}
        />
      )}
    </View>
  );
}

function timeKey({ am, pm }: Partial<ProductSchedule>) {
  if (am && pm) return 'builder.preview.morning_evening';
  if (am) return 'builder.preview.morning';
  return pm ? 'builder.preview.evening' : 'builder.missing';
}

function TimeAndFrequency({ schedule }: Pick<ProductCardScheduleProps, 'schedule'>) {
  const t = useTranslate();
  const { freq, am, pm } = schedule ?? {};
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
