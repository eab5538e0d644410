import { useBrowserFieldStyle } from './useBrowserFieldStyle';

export interface TimeFieldProps {
  /** The time as "HH:mm". */
  value: string;
  onChange: (time: string) => void;
  /** Language of the hours, such as "es-ES". */
  locale?: string;
  'aria-label': string;
}

/** A time of day, chosen with the device's own time picker. */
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
