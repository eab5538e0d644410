import { useState } from 'react';

import { formatDateBriefly } from '@/language/dates';
import { useTranslate } from '@/language/useTranslate';
import { useDisclose } from '@/design-system/dialogs/useDisclose';
import { Button } from '@/design-system/kit/Button';
import { DateField } from '@/design-system/fields/DateField';
import { Sheet } from '@/design-system/overlays/Sheet';
import { View } from '@/design-system/kit/View';
import { deviceLocale } from '@/platform/locale/deviceLocale';
import { enteredDate, firstDate, latestDate, type ExpiryDate } from '@/saved-products/expiry';

interface ExpirationDatePickerProps {
  type: ExpiryDate;
  /** The meaning of the date, such as the day of opening. */
  label: string;
  value?: string | null;
  onConfirm: (date: string) => void;
}

export function ExpirationDatePicker({ type, label, value, onConfirm }: ExpirationDatePickerProps) {
  const t = useTranslate();
  const picker = useDisclose();
  const day = value ? formatDateBriefly(enteredDate(value)) : undefined;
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
          onConfirm={(date) => {
            picker.onClose();
            onConfirm(date);
          }}
        />
      </Sheet>
    </>
  );
}

function DayChoice({ type, label, value, onConfirm }: ExpirationDatePickerProps) {
  const t = useTranslate();
  const [day, setDay] = useState(() => (value ? enteredDate(value) : firstDate(type)));
  return (
    <View gap="xl">
      <DateField
        aria-label={label}
        value={day}
        latest={latestDate(type)}
        locale={deviceLocale().languageTag}
        onChange={setDay}
      />
      <Button label={t('save')} onPress={() => onConfirm(day)} />
    </View>
  );
}
