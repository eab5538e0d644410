import dayjs from 'dayjs';

import { analytics } from '@/platform/analytics/analytics';
import { crashReports } from '@/platform/crash-reports/crashReports';
import { storage } from '@/platform/storage/storage';
import { firstTexts } from '@/ui-texts/builtInTexts';
import type { TextTable } from '@/ui-texts/textTable';

import { loadTranslationsCacheFirst } from './cachedTranslations';
import { getDeviceLanguage } from './deviceLanguage';
import { getTranslations } from './getTranslations';
import { addTexts, i18n, setLanguage, showTextsAnew } from './i18n';
import { showLanguageProblem } from './languageProblem';
import { normalizeLanguage, type LanguageCode } from './languages';
import { setMomentLocaleFromLanguage } from './momentLocale';
import { t } from './t';

let wanted: LanguageCode | undefined;

async function textsOnDevice(language: LanguageCode): Promise<TextTable | null> {
  try {
    return await loadTranslationsCacheFirst(language);
  } catch (error) {
    console.warn(`The texts of "${language}" could not be loaded:`, error);
    return null;
  }
}

async function refresh(language: LanguageCode): Promise<void> {
  const texts = await getTranslations(language);
  if (texts) addTexts(language, texts);
}

function show(language: LanguageCode, texts: TextTable | null): void {
  if (texts) addTexts(language, texts);
  setLanguage(language);
  void writeDatesIn(language);
}

/** The dates' locale is loaded after the texts, so components are updated once more for their dates. */
async function writeDatesIn(language: LanguageCode): Promise<void> {
  const before = dayjs.locale();
  await setMomentLocaleFromLanguage(language);
  if (dayjs.locale() !== before) showTextsAnew();
}

/**
 * Shows the language that the user chose, else the device's. Resolves as soon as the texts of this device are
 * in place; texts that have to be downloaded follow when they arrive.
 */
export async function detectLanguage(): Promise<void> {
  const language = normalizeLanguage(storage.getString('app.language') || getDeviceLanguage());
  wanted = language;
  const isBuiltIn = language in firstTexts;
  const texts = isBuiltIn ? null : await textsOnDevice(language);
  if (wanted !== language) return;
  show(language, texts);
  if (!isBuiltIn && !texts) void refresh(language);
}

/**
 * Changes the interface language now and fetches its newest texts afterwards. The last of two calls holds. A language
 * whose texts can't be fetched is refused, and the one before stays.
 */
export async function changeLanguage(code: string): Promise<void> {
  const language = normalizeLanguage(code);
  const click = `change_language_${language}`;
  crashReports.leaveBreadcrumb('click', { click });
  analytics.logEvent(click);
  await switchTo(language);
}

/** Follows a change of language in another window. */
storage.onChange((key) => {
  const chosen = key === 'app.language' && storage.getString(key);
  if (chosen && chosen !== wanted) void switchTo(normalizeLanguage(chosen));
});

async function switchTo(language: LanguageCode): Promise<void> {
  wanted = language;
  const known = await textsOnDevice(language);
  const texts = known ?? (await getTranslations(language));
  if (wanted !== language) return;
  if (!texts) {
    wanted = i18n.getState().language;
    showLanguageProblem(t('controls.messages.languageNotChanged'));
    return;
  }
  show(language, texts);
  if (known) void refresh(language);
}
