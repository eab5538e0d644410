import { useBrowserFieldStyle } from './useBrowserFieldStyle';

export interface TimeFieldProps {
  /** "HH:mm" */
  value: string;
  onChange: (time: string) => void;
  /** Language of the hours, such as "es-ES". */
  locale?: string;
  'aria-label': string;
}

/** A time of the day, chosen with what the device offers for it. */
export function TimeField({ value, onChange, locale, 'aria-label': label }: TimeFieldProps) {
  return (
    <input
      type="time"
      aria-label={label}
      lang={locale}
      defaultValue={value}
      // The value is empty while the hour or the minutes are missing.
      onChange={(event) => event.target.value && onChange(event.target.value)}
      style={useBrowserFieldStyle()}
    />
  );
}
