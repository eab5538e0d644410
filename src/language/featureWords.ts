import { featureTexts } from './i18n';

/** Texts and groups of texts, with `{{placeholders}}`; plural forms end in `_one` and `_other`, as in the tables. */
interface Words {
  [name: string]: string | Words;
}

type SameMembers<Table> = {
  [Name in keyof Table]: Table[Name] extends string ? string : SameMembers<Table[Name]>;
};

/**
 * The key of a text in a feature's `words.ts`. Routes only use keys of the text tables, since they are loaded before
 * the features: a screen sets another title itself (`useHeaderSettings`).
 */
export type WordKey = `words.${string}`;

type PluralGroup<Name> = Name extends `${infer Base}_one` ? Base : never;

type Keys<Table> = {
  readonly [Name in keyof Table]: Table[Name] extends string ? WordKey : Keys<Table[Name]>;
} & { readonly [Name in keyof Table as PluralGroup<Name>]: WordKey };

function keysOf(table: Words, path: WordKey): Record<string, unknown> {
  const keys: Record<string, unknown> = {};
  for (const [name, member] of Object.entries(table)) {
    const key: WordKey = `${path}.${name}`;
    keys[name] = typeof member === 'string' ? key : keysOf(member, key);
    if (name.endsWith('_one')) keys[name.slice(0, -4)] = key.slice(0, -4);
  }
  return keys;
}

/**
 * What the text tables lack stands in the feature's own `words.ts`:
 * `export const words = featureWords('learning', { en: { lesson: 'Lesson {{n}}' }, es: { lesson: 'Lección {{n}}' } });`
 * It gives the keys for `t` (`t(words.lesson, { n: 2 })`); further languages come over the air, or are English.
 */
export function featureWords<Table extends Words>(
  feature: string,
  { en, es }: { en: Table; es: NoInfer<SameMembers<Table>> },
): Keys<Table> {
  featureTexts.en.words[feature] = en;
  featureTexts.es.words[feature] = es as Words;
  return keysOf(en, `words.${feature}`) as Keys<Table>;
}
