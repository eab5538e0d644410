import type { controlNames } from '@/ui-texts/controlNames';
import type english from '@/ui-texts/en.json';

type Paths<Table> = {
  [Name in keyof Table & string]:
    | Name
    | (Table[Name] extends readonly unknown[] | string | null ? never : `${Name}.${Paths<Table[Name]>}`);
}[keyof Table & string];

type WithoutPluralEnding<Key extends string> = Key extends `${infer Base}_one` | `${infer Base}_other`
  ? Base
  : never;

type Path = Paths<typeof english & { controls: typeof controlNames.en }>;

/** Every key of the English table, plural groups also by their bare name. */
export type TextKey = Path | WithoutPluralEnding<Path>;

/**
 * Refuses a key written out in the code that the tables lack. Keys joined at run time ("categories." and a
 * category) pass, for only the run knows them.
 */
export type CheckedKey<Key extends string> =
  Record<never, never> extends Record<Key, unknown> ? Key : Key extends TextKey ? Key : TextKey;
