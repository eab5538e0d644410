import en from '@/ui-texts/en.json';
import es from '@/ui-texts/es.json';

import de from '../translations/de.json';
import type { AssistantLanguage } from './understanding/questionLanguage';

/** The app's own texts, so that the assistant calls things as the app does. */
export const appTexts: Readonly<Record<AssistantLanguage, Readonly<Record<string, unknown>>>> = {
  en,
  es,
  de,
};

type Advice = typeof en.routineGoals.comments;

/** How to use a product. The tables of all languages have the same keys as the English one. */
export const usageTexts: Readonly<Record<AssistantLanguage, Advice>> = {
  en: en.routineGoals.comments,
  es: es.routineGoals.comments,
  de: de.routineGoals.comments,
};
