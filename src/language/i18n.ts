import { create } from 'zustand';

import { setPageLanguage } from '@/platform/appearance/pageLanguage';
import { storage } from '@/platform/storage/storage';
import { firstTexts } from '@/ui-texts/builtInTexts';
import type { TextTable, Texts } from '@/ui-texts/textTable';

import type { LanguageCode } from './languages';
import { mergeTexts } from './mergeTexts';
import { translate, type LanguageTexts, type TranslateOptions } from './translate';

const tables = new Map<LanguageCode, TextTable>([
  ['en', firstTexts.en],
  ['es', firstTexts.es],
]);

/**
 * The words of features, added when their code is loaded. Nothing on the screen uses them yet, so this causes no
 * update.
 */
export const featureTexts = { en: { words: {} as TextTable }, es: { words: {} as TextTable } };

function textsOf(language: LanguageCode): LanguageTexts[] {
  const known = [
    tables.get(language),
    language === 'en' || language === 'es' ? featureTexts[language] : undefined,
  ];
  return known.flatMap((texts) => (texts ? [{ language, texts }] : []));
}

function translateTo(language: LanguageCode) {
  const languages = language === 'en' ? textsOf('en') : [...textsOf(language), ...textsOf('en')];
  return (key: string, options?: TranslateOptions): Texts => translate(languages, key, options);
}

/**
 * The active language and its `translate`, which is a new function after each change of texts, so that components
 * re-render.
 */
export const i18n = create(() => ({ language: 'en' as LanguageCode, translate: translateTo('en') }));

/** Shows a language from now on, also after the next start. */
export function setLanguage(language: LanguageCode): void {
  storage.set('app.language', language);
  setPageLanguage(language);
  i18n.setState({ language, translate: translateTo(language) });
}

/** Lays texts over those that a language has already; what is on the screen follows at once. */
export function addTexts(language: LanguageCode, texts: TextTable): void {
  tables.set(language, mergeTexts(tables.get(language) ?? {}, texts));
  showTextsAnew();
}

/** Re-renders all texts, for changes outside the tables, such as the dates' locale. */
export const showTextsAnew = () => i18n.setState(({ language }) => ({ translate: translateTo(language) }));
