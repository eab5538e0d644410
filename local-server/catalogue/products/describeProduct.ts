import { ingredientTable } from '../ingredients/ingredientTable';
import type { SeededRandom } from '../seededRandom';
import type { ProductDraft } from './completeProduct';
import type { Hero } from './heroTable';
import type { ProductKind } from './productKindTable';
import type { Theme } from './themeTable';

const textureWords: readonly [RegExp, readonly string[]][] = [
  [/stick/i, ['stick']],
  [/toothpaste/i, ['cream']],
  [/mouthwash/i, ['liquid']],
  [/mist|spray/i, ['mist', 'spray']],
  [/balm|butter/i, ['balm', 'butter', 'heavy cream']],
  [/\boil/i, ['oil']],
  [/foam|mousse/i, ['foam', 'mousse']],
  [/gel/i, ['gel']],
  [/milk/i, ['milk']],
  [/fluid|emulsion/i, ['fluid', 'lotion']],
  [/lotion/i, ['lotion']],
  [/cream/i, ['cream', 'light cream', 'heavy cream']],
  [/powder/i, ['powder']],
];

const texturesIn = (title: string) => textureWords.find(([word]) => word.test(title))?.[1];

/** Whether a product of this texture may be called so; without a texture, any title will do. */
export const isTextureOf = (title: string, consistency: string | undefined) =>
  !consistency || (texturesIn(title)?.includes(consistency) ?? true);

/** A "Sun Gel" is a gel, whatever else sunscreens may be. */
export function consistencyOf(title: string, kind: ProductKind, random: SeededRandom): string {
  const told = texturesIn(title) ?? [];
  const fitting = kind.consistencies.filter((consistency) => told.includes(consistency));
  return random.pick(fitting.length > 0 ? fitting : kind.consistencies);
}

/** One sentence about the product, and one about what it is for. */
export function describeProduct(
  kind: ProductKind,
  heroes: readonly Hero[],
  theme: Theme,
  ingredients: readonly string[],
): ProductDraft['descriptions'] {
  const isUnscented = ingredients.every((name) => !ingredientTable.get(name)?.kinds.has('fragrance'));
  const inText = (name: string) =>
    /^[A-Z]{2}|^Vitamin C|^Ethyl|^Coenzyme/.test(name) ? name : name.toLowerCase();
  const text = (
    title: string,
    joint: string,
    names: string[],
    and: string,
    benefit: string,
    unscented: string,
  ) => `${title} ${joint} ${names.join(` ${and} `)}. ${benefit}${isUnscented ? ` ${unscented}` : ''}`;
  return {
    mini_description_en: text(
      kind.en,
      'with',
      heroes.map(({ name }) => inText(name)),
      'and',
      theme.en,
      'Without perfume.',
    ),
    mini_description_es: text(
      kind.es,
      'con',
      heroes.map(({ es }) => es),
      'y',
      theme.es,
      'Sin perfume.',
    ),
    mini_description_de: text(
      kind.de,
      'mit',
      heroes.map(({ de }) => de),
      'und',
      theme.de,
      'Ohne Parfüm.',
    ),
  };
}
