import dayjs from 'dayjs';
import { useState } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { SemanticBox } from '@/design-system/kit/SemanticBox';
import { Button } from '@/design-system/kit/Button';
import { DateField } from '@/design-system/fields/DateField';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { crashReports } from '@/platform/crash-reports/crashReports';
import { deviceLocale } from '@/platform/locale/deviceLocale';
import { useEntered } from '@/platform/storage/useEntered';

import { keepAnswer } from './keepAnswer';
import { userDetails } from './userDetails';

export interface AgeInnerProps {
  onClose?: () => void;
}

const ageOn = (birthday: string, today = dayjs()) => today.diff(birthday, 'year');

/** How often the skin has renewed itself at an age: about every 28 days. */
const renewals = (age: number) => Math.round((age * 365) / 28);

/** The dialog for choosing the date of birth, which also gives the age. */
export function AgeInner({ onClose }: AgeInnerProps) {
  const t = useTranslate();
  const { age: storedAge, dob } = userDetails();
  const [birth, setBirth] = useEntered('birth', {
    age: dob ? ageOn(dob) : 0,
    times: storedAge ? renewals(storedAge) : 0,
    dateOfBirth: dob,
  });
  const [error, setError] = useState('');

  const pick = (date: string) => {
    const age = ageOn(date);
    crashReports.leaveBreadcrumb('Date of Birth changed', {
      type: 'state',
      from: birth.dateOfBirth,
      to: date,
    });
    if (age > 99) setError(t('globalModals.ageModal.tooOld'));
    else if (age <= 0) setError(t('globalModals.ageModal.errorFuture'));
    else {
      setBirth({ age, times: renewals(age), dateOfBirth: date });
      setError('');
    }
  };

  const save = () => {
    const { age, dateOfBirth } = birth;
    if (dateOfBirth !== dob) void keepAnswer({ age, dob: dateOfBirth });
    onClose?.();
  };

  return (
    <View padding="lg" gap="md">
      <Text type="text50M" center color="$textPrimary" heading={2}>
        {t('globalModals.ageModal.heading')}
      </Text>
      <DateField
        aria-label={t('globalModals.ageModal.heading')}
        value={birth.dateOfBirth}
        latest={dayjs().format('YYYY-MM-DD')}
        locale={deviceLocale().languageTag || 'en-US'}
        onChange={pick}
      />
      {birth.age !== 0 && (
        <Text type="text70R" center>
          {t('globalModals.ageModal.body', { age: birth.age, times: birth.times })}
        </Text>
      )}
      {!!error && <SemanticBox type="error" message={error} />}
      <Button size="large" label={t('save')} onPress={save} />
    </View>
  );
}
