/** The languages of the content; users of any other language read English. */
export const contentLocales = ['en', 'es', 'de'] as const;

/** A text in all content languages, in their order. */
export type Texts = readonly [en: string, es: string, de: string];

type Fields = Readonly<Record<string, Texts | undefined>>;

/** Fields in English, with the other languages under `translations`. */
export function inLanguages(fields: Fields, partsIn: (at: number) => object = () => ({})) {
  const texts = Object.entries(fields).filter((entry): entry is [string, Texts] => entry[1] !== undefined);
  const inLanguage = (at: number) => ({
    ...Object.fromEntries(texts.map(([field, text]) => [field, text[at]])),
    ...partsIn(at),
  });
  return {
    ...inLanguage(0),
    translations: Object.fromEntries(
      contentLocales.slice(1).map((locale, at) => [locale, inLanguage(at + 1)]),
    ),
  };
}
