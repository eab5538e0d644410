import DateTimePicker from '@react-native-community/datetimepicker';
import { useState } from 'react';
import { Platform } from 'react-native';

import { localDate } from '@/platform/clock/dayClock';

import { useKitMode } from '../colors/colorMode';
import { Button } from '../kit/Button';
import type { DateFieldProps } from './DateField';

const toDate = (day: string | null | undefined) => (day ? new Date(`${day}T12:00:00`) : undefined);

export function DateField({
  value,
  onChange,
  earliest,
  latest,
  locale,
  'aria-label': label,
}: DateFieldProps) {
  const mode = useKitMode();
  const [isOpen, setOpen] = useState(false);
  const [today] = useState(() => new Date());
  const day = toDate(value) ?? today;
  const isWheel = Platform.OS === 'ios';
  return (
    <>
      {!isWheel && (
        <Button
          outline
          icon="calendar"
          label={day.toLocaleDateString(locale, { dateStyle: 'long' })}
          aria-label={label}
          onPress={() => setOpen(true)}
        />
      )}
      {(isWheel || isOpen) && (
        <DateTimePicker
          mode="date"
          display="spinner"
          value={day}
          minimumDate={toDate(earliest)}
          maximumDate={toDate(latest)}
          locale={locale}
          themeVariant={mode}
          onChange={(event, date) => {
            setOpen(false);
            if (event.type === 'set' && date) onChange(localDate(date));
          }}
        />
      )}
    </>
  );
}
