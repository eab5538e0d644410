import { useTranslate } from '@/language/useTranslate';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { useToday } from '@/platform/clock/useToday';
import { formatDateToFull } from '@/language/dates';

import { SelectBtnDummy } from './SelectBtnDummy';

const twoWeeks = Array.from({ length: 14 }, (_, place) => place + 1);

interface ApplicationDaysProps {
  /** Ascending, today is 1. */
  applicationDays: readonly number[];
  renderCompact?: boolean;
  /** After so many applications another product takes over, and gives back after as many. */
  rotation_interval?: number | null;
}

/** The next two weeks with the days on which a product, or the one that takes turns with it, is used. */
export function ApplicationDays({ applicationDays, renderCompact, rotation_interval }: ApplicationDaysProps) {
  const t = useTranslate();
  const today = useToday();
  const turn = rotation_interval || Infinity;
  return (
    <View gap="md">
      <View row wrap gap="sm">
        {twoWeeks.map((day) => {
          const application = applicationDays.indexOf(day);
          const isPartners = Math.floor(application / turn) % 2 === 1;
          return (
            <SelectBtnDummy
              key={day}
              label={String(day)}
              selected={application >= 0}
              color={isPartners ? '$backgroundWarningMedium' : undefined}
            />
          );
        })}
      </View>
      {!renderCompact && (
        <Text type="text90R" italic color="$textNeutral">
          {`${t('builder.preview.1_today')}, (${formatDateToFull(today)})`}
        </Text>
      )}
    </View>
  );
}
