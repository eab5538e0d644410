import { crashReports } from '@/platform/crash-reports/crashReports';
import { storage } from '@/platform/storage/storage';
import { loadEN, loadES } from '@/ui-texts/builtInTexts';
import { isTable, type TextTable } from '@/ui-texts/textTable';

import { fittingTexts } from './fittingTexts';
import { showLanguageProblem } from './languageProblem';
import type { LanguageCode } from './languages';

interface CachedTranslations {
  /** The time of the download, in whole seconds since the epoch. */
  timestamp: number;
  data: TextTable;
}

const entryOf = (language: LanguageCode) => `translations-${language}`;

/** Keeps a downloaded table for the next start; false when the device has no room for it. */
export function saveTranslations(language: LanguageCode, data: TextTable): boolean {
  const record: CachedTranslations = { timestamp: Math.floor(Date.now() / 1000), data };
  if (storage.set(entryOf(language), JSON.stringify(record))) return true;
  crashReports.leaveBreadcrumb('saveTranslations', { error: 'no room' });
  showLanguageProblem('Error saving translations');
  return false;
}

export async function loadCachedTranslations(language: LanguageCode): Promise<CachedTranslations | null> {
  const text = storage.getString(entryOf(language));
  if (!text) return null;
  const english = await loadEN();
  try {
    const { timestamp, data } = JSON.parse(text) as CachedTranslations;
    if (!isTable(data)) throw new Error('no table');
    return { timestamp, data: fittingTexts(data, english) };
  } catch (error) {
    console.warn('Failed to parse cached translations:', error);
    storage.remove(entryOf(language));
    return null;
  }
}

/** The texts of a language that this device has; nothing is downloaded. */
export async function loadTranslationsCacheFirst(language: LanguageCode): Promise<TextTable | null> {
  if (language === 'en') return loadEN();
  if (language === 'es') return loadES();
  return (await loadCachedTranslations(language))?.data ?? null;
}
