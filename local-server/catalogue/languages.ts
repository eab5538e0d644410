/** The languages that content is written in; every other one reads the English texts. */
export const contentLocales = ['en', 'es', 'de'] as const;

/** One text in these languages, in their order. */
export type Texts = readonly [en: string, es: string, de: string];
