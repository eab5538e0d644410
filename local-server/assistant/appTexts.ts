import en from '@/ui-texts/en.json';
import es from '@/ui-texts/es.json';

import de from '../translations/de.json';
import type { AssistantLanguage } from './understanding/questionLanguage';

/** The app's own texts, for what it has a name or a sentence for already. */
export const appTexts: Readonly<Record<AssistantLanguage, Readonly<Record<string, unknown>>>> = {
  en,
  es,
  de,
};

type Advice = typeof en.routineGoals.comments;

/** How to use a product; the other tables have the same members. */
export const usageTexts: Readonly<Record<AssistantLanguage, Advice>> = {
  en: en.routineGoals.comments,
  es: es.routineGoals.comments,
  de: de.routineGoals.comments,
};
