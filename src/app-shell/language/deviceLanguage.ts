import { deviceLocale } from '@/platform/locale/deviceLocale';

/** The device's first language without its region, such as "pt". */
export function getDeviceLanguage(): string {
  return deviceLocale().languageTag.split('-')[0] || 'en';
}
