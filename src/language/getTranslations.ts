import { crashReports } from '@/platform/crash-reports/crashReports';
import { settings } from '@/platform/settings/settings';
import { loadEN } from '@/ui-texts/builtInTexts';
import { isTable, type TextTable } from '@/ui-texts/textTable';

import { saveTranslations } from './cachedTranslations';
import { fittingTexts } from './fittingTexts';
import { crowdin_language_mapper, type LanguageCode } from './languages';
import { mergeTexts } from './mergeTexts';

const publicService = 'https://distributions.crowdin.net';

const longestWait = 20000;

async function get<Content>(address: string): Promise<Content> {
  const signal = AbortSignal.timeout(longestWait);
  const answer = await fetch(address.replace(publicService, settings.translations.url), { signal });
  if (!answer.ok) throw new Error(`${answer.url} answered ${answer.status}`);
  return answer.json();
}

/** The library of the translation service, loaded when a language first needs it. */
export async function getCrowdinClient() {
  const { default: OtaClient } = await import('@crowdin/ota-client');
  return new OtaClient(settings.translations.distribution, { httpClient: { get } });
}

/**
 * Downloads a language and keeps it for the next start. Null when nothing arrived: the texts that are there already
 * stay. Empty when the service has none of the language, which is shown in English then.
 */
export async function getTranslations(language: LanguageCode): Promise<TextTable | null> {
  try {
    const [client, english] = await Promise.all([getCrowdinClient(), loadEN()]);
    client.setCurrentLocale(language);
    const files = await client.getLanguageTranslations(crowdin_language_mapper[language]);
    if (files.length === 0) return {};
    const tables = files.flatMap(({ file, content }) => {
      if (isTable(content)) return [fittingTexts(content, english)];
      console.warn(`The translation file ${file} could not be read.`);
      return [];
    });
    if (tables.length === 0) return null;
    const texts = tables.reduce(mergeTexts, {});
    saveTranslations(language, texts);
    return texts;
  } catch (error) {
    console.warn('Error fetching translations:', error);
    crashReports.leaveBreadcrumb(`getTranslations_${language}`, { error: String(error) });
    return null;
  }
}
