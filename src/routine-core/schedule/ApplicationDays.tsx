import { dateOf, dayOf } from '@/platform/clock/calendarDays';
import { useTranslate } from '@/language/useTranslate';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { useToday } from '@/platform/clock/useToday';
import { formatDateToFull } from '@/language/dates';

import { SelectBtnDummy } from '../SelectBtnDummy';
import { words } from '../words';

const twoWeeks = Array.from({ length: 14 }, (_, place) => place + 1);

interface ApplicationDaysProps {
  /** The days on which the product is used, ascending; today is 1. */
  applicationDays: readonly number[];
  /** The days on which the product that takes turns with it is used. */
  partnerDays?: readonly number[];
  renderCompact?: boolean;
}

/** The next two weeks with the days on which a product, or the one that takes turns with it, is used. */
export function ApplicationDays({ applicationDays, partnerDays = [], renderCompact }: ApplicationDaysProps) {
  const t = useTranslate();
  const today = useToday();
  const next = Math.min(...applicationDays, ...partnerDays);
  return (
    <View gap="md">
      <View row wrap gap="sm">
        {twoWeeks.map((day) => {
          const isPartners = partnerDays.includes(day);
          return (
            <SelectBtnDummy
              key={day}
              label={String(day)}
              selected={isPartners || applicationDays.includes(day)}
              color={isPartners ? '$backgroundWarningMedium' : undefined}
            />
          );
        })}
      </View>
      {next > twoWeeks.length && (
        <Text type="text80R">
          {t(words.nextOn, { date: formatDateToFull(dateOf(dayOf(today) + next - 1)) })}
        </Text>
      )}
      {!renderCompact && (
        <Text type="text90R" italic color="$textNeutral">
          {`${t('builder.preview.1_today')}, (${formatDateToFull(today)})`}
        </Text>
      )}
    </View>
  );
}
