import { useMemo } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { localDate } from '@/platform/clock/dayClock';
import { PickerItemProduct } from '@/product-cards/PickerItem';

import { weekDays } from '../store/routineProduct';
import { useRoutineProductsStore } from '../store/routineProductsStore';
import { formatWeekday } from '@/language/dates';
import type { ScheduleSetting } from '../schedule/scheduleChoices';
import { DetailOption } from './DetailOption';
import { SettingPicker } from './SettingPicker';

const numbersTo = (last: number) =>
  Array.from({ length: last }, (_, place) => ({ value: place + 1, label: String(place + 1) }));

const intervals = numbersTo(7);
const offsets = numbersTo(10);
const units = ['day', 'week', 'month'] as const;

export function WeekDaySelectable({ schedule, update }: ScheduleSetting) {
  const t = useTranslate();
  const chosen = weekDays.filter((day) => schedule.weekDays?.includes(day));
  const width = chosen.length > 3 ? 'narrow' : 'short';
  return (
    <DetailOption tKey="select_week_days">
      <SettingPicker
        tKey="select_week_days"
        mode="multi"
        items={weekDays.map((value) => ({ value, label: t(`builder.${value}`) }))}
        value={chosen}
        onChange={(days) => update({ weekDays: weekDays.filter((day) => days.includes(day)) })}
        doneLabel={t('save')}
        text={chosen.map((day) => formatWeekday(weekDays.indexOf(day), width)).join(', ')}
      />
    </DetailOption>
  );
}

interface IntervalSelectionProps extends ScheduleSetting {
  /** Whether the interval counts applications, after which products take turns, or time. */
  type: 'rotation' | 'normal';
}

export function IntervalSelection({ schedule, update, type }: IntervalSelectionProps) {
  const t = useTranslate();
  const { interval, interval_unit: unit } = schedule;
  return (
    <DetailOption tKey="repeat_every">
      <SettingPicker
        tKey="repeat_every"
        items={intervals}
        value={interval}
        onChange={(value) => update({ interval: value, interval_unit: null })}
        text={interval ? String(interval) : null}
        placeholder={t('number')}
      />
      {type === 'rotation' ? (
        <Text type="text80R">{t('builder.applications')}</Text>
      ) : (
        <SettingPicker
          tKey="unit"
          items={units.map((value) => ({ value, label: t(`builder.${value}`, { count: 2 }) }))}
          value={unit}
          // An interval counts from the day on which it is chosen, not from that on which the product was added.
          onChange={(value) => update({ interval_unit: value, first_day: localDate() })}
          text={unit && t(`builder.${unit}`, { count: interval || 1 })}
          placeholder={t('builder.unit')}
        />
      )}
    </DetailOption>
  );
}

export function OffsetSelection({ schedule: { offset }, update }: ScheduleSetting) {
  const t = useTranslate();
  return (
    <DetailOption tKey="start_after">
      <SettingPicker
        isOptional
        tKey="start_after"
        items={offsets}
        value={offset}
        onChange={(value) => update({ offset: value, first_day: localDate() })}
        text={offset ? String(offset) : null}
        placeholder={t('number')}
      />
      <View>
        <Text type="text80R">{t('builder.start_after_days')}</Text>
        <Text type="text90R" color="$textNeutral">
          {t('builder.start_after_days_optional')}
        </Text>
      </View>
    </DetailOption>
  );
}

const longestLabel = 15;
const shortened = (label: string) =>
  label.length > longestLabel ? `${label.slice(0, longestLabel)}...` : label;

interface RotationSelectableProps extends ScheduleSetting {
  /** The product's own id in the routine: it can't take turns with itself. */
  product_id?: number;
}

export function RotationSelectable({ schedule, update, product_id }: RotationSelectableProps) {
  const products = useRoutineProductsStore((routine) => routine.products);
  const items = useMemo(
    () =>
      products
        // A partner is stored by its server id, which a product that is still being added lacks.
        .filter(({ id }) => id !== product_id && id > 0)
        .map((product) => ({
          value: product.id,
          label: `${product.brand ?? ''}, ${product.name ?? ''}`,
          // A product that is used as needed, or takes turns itself, has no days on which another could take its turn.
          isDisabled: product.schedule.freq === 'need' || product.schedule.freq === 'rotation',
          renderItem: () => <PickerItemProduct product={product} />,
        })),
    [products, product_id],
  );
  const partner = items.find(({ value }) => value === schedule.rotation_products?.[0]);
  return (
    <DetailOption tKey="with_rotation">
      <SettingPicker
        tKey="with_rotation"
        items={items}
        value={partner?.value}
        onChange={(id) => update({ rotation_products: [id] })}
        text={partner && shortened(partner.label)}
        iconName="product"
      />
    </DetailOption>
  );
}
