import dayjs from 'dayjs';
import localizedFormat from 'dayjs/plugin/localizedFormat';

import { normalizeLanguage, type LanguageCode } from './languages';

dayjs.extend(localizedFormat);

const loadLocale: Record<LanguageCode, () => Promise<unknown>> = {
  en: () => Promise.resolve(),
  es: () => import('dayjs/locale/es'),
  de: () => import('dayjs/locale/de'),
  pl: () => import('dayjs/locale/pl'),
  id: () => import('dayjs/locale/id'),
  fr: () => import('dayjs/locale/fr'),
  pt: () => import('dayjs/locale/pt'),
  it: () => import('dayjs/locale/it'),
  nl: () => import('dayjs/locale/nl'),
  ru: () => import('dayjs/locale/ru'),
  uk: () => import('dayjs/locale/uk'),
  tr: () => import('dayjs/locale/tr'),
  ko: () => import('dayjs/locale/ko'),
  ja: () => import('dayjs/locale/ja'),
};

let wanted: LanguageCode = 'en';

/** Writes dates in a language from now on; of two calls in a row the later one holds. */
export async function setMomentLocaleFromLanguage(language: string): Promise<LanguageCode> {
  const code = normalizeLanguage(language);
  wanted = code;
  try {
    await loadLocale[code]();
    if (wanted === code) dayjs.locale(code);
  } catch {
    // Without the locale, dates stay in the previous language.
  }
  return code;
}
