import { useBrowserFieldStyle } from './useBrowserFieldStyle';

export interface TimeFieldProps {
  /** The time as "HH:mm". */
  value: string;
  /** Called with "" while the hour or the minutes are missing, as a browser's field can be emptied. */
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
      onChange={(event) => onChange(event.target.value)}
      style={useBrowserFieldStyle()}
    />
  );
}
