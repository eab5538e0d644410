import dayjs from 'dayjs';
import { useState } from 'react';

import { formatDateBriefly } from '@/language/dates';
import { useTranslate } from '@/language/useTranslate';
import { useDisclose } from '@/design-system/dialogs/useDisclose';
import { Button } from '@/design-system/kit/Button';
import { DateField } from '@/design-system/fields/DateField';
import { Sheet } from '@/design-system/overlays/Sheet';
import { View } from '@/design-system/kit/View';
import { localDate } from '@/platform/clock/dayClock';
import { deviceLocale } from '@/platform/locale/deviceLocale';
import { firstDate, latestDate, momentOn, type ExpiryDate } from '@/saved-products/expiry';

interface ExpirationDatePickerProps {
  type: ExpiryDate;
  /** What the date says. */
  label: string;
  value?: string | null;
  onConfirm: (moment: string) => void;
}

export function ExpirationDatePicker({ type, label, value, onConfirm }: ExpirationDatePickerProps) {
  const t = useTranslate();
  const picker = useDisclose();
  const day = value ? formatDateBriefly(value) : undefined;
  const shown = day ?? t('selectDate');
  return (
    <>
      <Button
        size="small"
        outline={day ? '$outlineSuccess' : '$outlineDisabled'}
        color={day ? '$textSuccess' : '$textNeutral'}
        icon="calendar"
        label={shown}
        aria-label={`${label}: ${shown}`}
        aria-haspopup="dialog"
        onPress={picker.onOpen}
      />
      <Sheet isOpen={picker.isOpen} onClose={picker.onClose} title={label}>
        <DayChoice
          type={type}
          label={label}
          value={value}
          onConfirm={(moment) => {
            picker.onClose();
            onConfirm(moment);
          }}
        />
      </Sheet>
    </>
  );
}

function DayChoice({ type, label, value, onConfirm }: ExpirationDatePickerProps) {
  const t = useTranslate();
  const [initial] = useState(() => (value ? dayjs(value) : firstDate(type)));
  const [day, setDay] = useState(() => localDate(initial.toDate()));
  return (
    <View gap="xl">
      <DateField
        aria-label={label}
        value={day}
        latest={localDate(latestDate(type).toDate())}
        locale={deviceLocale().languageTag}
        onChange={setDay}
      />
      <Button label={t('save')} onPress={() => onConfirm(momentOn(day, initial))} />
    </View>
  );
}
