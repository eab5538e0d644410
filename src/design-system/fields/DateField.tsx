import { useState } from 'react';

import { useBrowserFieldStyle } from './useBrowserFieldStyle';

export interface DateFieldProps {
  /** The chosen day as "YYYY-MM-DD"; without one the field shows today. */
  value?: string | null;
  onChange: (date: string) => void;
  earliest?: string;
  latest?: string;
  /** Language of the months, such as "es-ES". */
  locale?: string;
  'aria-label': string;
}

/** A date, chosen with the device's own date picker. */
export function DateField({
  value,
  onChange,
  earliest,
  latest,
  locale,
  'aria-label': label,
}: DateFieldProps) {
  const [shown, setShown] = useState({ value, draft: value });
  if (shown.value !== value) setShown({ value, draft: value });
  const change = (draft: string) => {
    setShown({ value, draft });
    // While a year is being typed, the browser reports intermediate values such as 0019.
    if (draft >= '1000') onChange(draft);
  };
  return (
    <input
      type="date"
      aria-label={label}
      lang={locale}
      value={shown.draft ?? ''}
      min={earliest}
      max={latest}
      onChange={(event) => change(event.target.value)}
      // If the caller refused the typed day, the field shows the valid one again.
      onBlur={() => setShown({ value, draft: value })}
      style={useBrowserFieldStyle()}
    />
  );
}
