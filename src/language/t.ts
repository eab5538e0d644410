import { i18n } from './i18n';
import type { CheckedKey } from './textKey';
import type { TranslateOptions } from './translate';

type WholeOptions = TranslateOptions & { returnObjects: true };

export interface Translate {
  /** The text of a key in the interface language; see `TranslateOptions` for counts and placeholders. */
  <Key extends string>(key: CheckedKey<Key>, options?: TranslateOptions & { returnObjects?: false }): string;
  /** A list or a whole subtree of texts, whose type the caller gives. */
  <Whole>(key: string, options: WholeOptions): Whole;
}

export const t: Translate = <Whole>(key: string, options?: TranslateOptions) =>
  i18n.getState().translate(key, options) as Whole;
