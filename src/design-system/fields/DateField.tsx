import { useState } from 'react';

import { useBrowserFieldStyle } from './useBrowserFieldStyle';

export interface DateFieldProps {
  /** "YYYY-MM-DD"; today shows while there is none. */
  value?: string | null;
  onChange: (date: string) => void;
  earliest?: string;
  latest?: string;
  /** Language of the months, such as "es-ES". */
  locale?: string;
  'aria-label': string;
}

/** A day of the calendar, chosen with what the device offers for it. */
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
      // A day that the caller refused gives way to the one that holds.
      onBlur={() => setShown({ value, draft: value })}
      style={useBrowserFieldStyle()}
    />
  );
}
