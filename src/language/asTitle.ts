import { i18n } from './i18n';

/** Names of dimensions, outcomes and steps are written to stand inside a sentence; this lets them begin one. */
export const asTitle = (words: string): string =>
  words.charAt(0).toLocaleUpperCase(i18n.getState().language) + words.slice(1);
