import DateTimePicker from '@react-native-community/datetimepicker';
import dayjs from 'dayjs';
import { useState } from 'react';
import { Platform } from 'react-native';

import { useKitMode } from '../colors/colorMode';
import { Button } from '../kit/Button';
import type { TimeFieldProps } from './TimeField';

export function TimeField({ value, onChange, locale, 'aria-label': label }: TimeFieldProps) {
  const mode = useKitMode();
  const [isOpen, setOpen] = useState(false);
  const [hour = 0, minute = 0] = value.split(':').map(Number);
  const time = dayjs().hour(hour).minute(minute).toDate();
  const isWheel = Platform.OS === 'ios';
  return (
    <>
      {!isWheel && (
        <Button
          outline
          label={time.toLocaleTimeString(locale, { timeStyle: 'short' })}
          aria-label={label}
          onPress={() => setOpen(true)}
        />
      )}
      {(isWheel || isOpen) && (
        <DateTimePicker
          mode="time"
          display="spinner"
          value={time}
          locale={locale}
          themeVariant={mode}
          onChange={(event, picked) => {
            setOpen(false);
            if (event.type === 'set' && picked) onChange(dayjs(picked).format('HH:mm'));
          }}
        />
      )}
    </>
  );
}
