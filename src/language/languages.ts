/** The interface languages in the order of the settings' list; English and Spanish are built in. */
const languageTable = [
  { code: 'en', label: '🇺🇸 English', service: 'en' },
  { code: 'es', label: '🇪🇸 Español', service: 'es-ES' },
  { code: 'de', label: '🇩🇪 Deutsch', service: 'de' },
  { code: 'pl', label: '🇵🇱 Polski', service: 'pl' },
  { code: 'id', label: '🇮🇩 Bahasa Indonesia', service: 'id' },
  { code: 'fr', label: '🇫🇷 Français', service: 'fr' },
  { code: 'pt', label: '🇵🇹 Português', service: 'pt-PT' },
  { code: 'it', label: '🇮🇹 Italiano', service: 'it' },
  { code: 'nl', label: '🇳🇱 Nederlands', service: 'nl' },
  { code: 'ru', label: '🇷🇺 Русский', service: 'ru' },
  { code: 'uk', label: '🇺🇦 Українська', service: 'uk' },
  { code: 'tr', label: '🇹🇷 Türkçe', service: 'tr' },
  { code: 'ko', label: '🇰🇷 한국어', service: 'ko' },
  { code: 'ja', label: '🇯🇵 日本語', service: 'ja' },
] as const;

export type LanguageCode = (typeof languageTable)[number]['code'];

export const availableLanguages: readonly LanguageCode[] = languageTable.map(({ code }) => code);

/** What the settings' list shows for each language. */
export const languagesMapper = Object.fromEntries(
  languageTable.map(({ code, label }) => [code, label]),
) as Record<LanguageCode, string>;

/** The translation service's own code of each language. */
export const crowdin_language_mapper = Object.fromEntries(
  languageTable.map(({ code, service }) => [code, service]),
) as Record<LanguageCode, string>;

/** Languages in which the blog has pages of its own. */
export const blog_languages: readonly LanguageCode[] = ['es', 'pl', 'de', 'pt', 'fr', 'it'];

const isLanguageCode = (value: string): value is LanguageCode =>
  availableLanguages.includes(value as LanguageCode);

/** Any spelling of a language ("PT-br", "es-419") as a code of the table, and "en" for all others. */
export function normalizeLanguage(language: string | null | undefined): LanguageCode {
  const code = (language ?? '').toLowerCase();
  if (isLanguageCode(code)) return code;
  const withoutRegion = code.split('-')[0] ?? '';
  return isLanguageCode(withoutRegion) ? withoutRegion : 'en';
}
