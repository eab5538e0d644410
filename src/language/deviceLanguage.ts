import { preferredLanguages } from '@/platform/locale/preferredLanguages';

/** The device's first language without its region, such as "pt". */
export function getDeviceLanguage(): string {
  return preferredLanguages()[0]?.split('-')[0] || 'en';
}
