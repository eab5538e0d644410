import type { Brand } from '../brandTable';
import type { SeededRandom } from '../seededRandom';
import type { Hero } from './heroTable';
import type { ProductKind } from './productKindTable';
import type { Theme } from './themeTable';

/** A brand's range for one purpose: its products share a word on the front. */
export interface ProductLine {
  theme: Theme;
  word: string;
}

export interface NameParts {
  brand: Brand;
  line: ProductLine;
  kind: ProductKind;
  title: string;
  heroes: readonly Hero[];
}

export function startLine(theme: Theme, brand: Brand, random: SeededRandom): ProductLine {
  const words = brand.style === 'pharmacy' ? theme.lines : theme.moods;
  return { theme, word: random.pick(words) };
}

type Pattern = (
  parts: NameParts & { adjective: string; first: string; second: string; percent: string; joke: string },
) => string;

const patterns: Readonly<Record<Brand['style'], readonly Pattern[]>> = {
  pharmacy: [
    ({ line, title }) => `${line.word} ${title}`,
    ({ line, adjective, title }) => `${line.word} ${adjective} ${title}`,
    ({ line, title, first }) => `${line.word} ${title} with ${first}`,
  ],
  botanical: [
    ({ first, second, title }) => `${first} & ${second} ${title}`,
    ({ first, adjective, title }) => `${first} ${adjective} ${title}`,
    ({ adjective, title, first }) => `${adjective} ${title} with ${first}`,
  ],
  actives: [
    ({ first, percent, title }) => `${first}${percent} ${title}`,
    ({ first, percent, second, title }) => `${first}${percent} + ${second} ${title}`,
    ({ adjective, title, first }) => `${adjective} ${title}, ${first}`,
  ],
  seoul: [
    ({ first, adjective, title }) => `${first} ${adjective} ${title}`,
    ({ first, percent, title }) => `${first}${percent} ${title}`,
    ({ first, second, title }) => `${first} ${second} ${title}`,
  ],
  tokyo: [
    ({ line, title }) => `${line.word} ${title}`,
    ({ adjective, title }) => `${adjective} ${title}`,
    ({ line, title, first }) => `${line.word} ${first} ${title}`,
  ],
  luxury: [
    ({ line, title }) => `${line.word} ${title}`,
    ({ line, adjective, title }) => `${line.word} ${adjective} ${title}`,
    ({ line, title, first }) => `${line.word} ${title} with ${first}`,
  ],
  everyday: [
    ({ adjective, title }) => `${adjective} ${title}`,
    ({ adjective, title, first }) => `${adjective} ${title} with ${first}`,
    ({ first, second, title }) => `${title} ${first} & ${second}`,
  ],
  playful: [
    ({ joke, title }) => `${joke} ${title}`,
    ({ joke, first, title }) => `${joke} ${first} ${title}`,
    ({ first, adjective, title }) => `${first} ${adjective} ${title}`,
  ],
};

const shades = [
  'Rosewood',
  'Terracotta',
  'Nude Beige',
  'Brick',
  'Mulberry',
  'Soft Peach',
  'Cocoa',
  'Ivory',
  'Warm Sand',
  'Plum',
  'Coral',
  'Honey',
];
const notes = [
  'Fig',
  'Cedar',
  'Rain',
  'Salt',
  'Iris',
  'Smoke',
  'Pear',
  'Vetiver',
  'Paper',
  'Neroli',
  'Moss',
  'Black Tea',
  'Pepper',
  'Suede',
];
const shadedKinds = new Set([
  'lip stick',
  'nail care',
  'foundation',
  'concealer',
  'bb and cc cream',
  'makeup',
]);

/** Finds a name for a product that its brand doesn't use yet. */
export function nameProduct(parts: NameParts, taken: ReadonlySet<string>, random: SeededRandom): string {
  const { brand, kind, title, heroes } = parts;
  for (let attempt = 0; ; attempt += 1) {
    let name: string;
    if (kind.sub_group === 'perfume') {
      const [one, other] = random.some(notes, 2);
      name = `${one} & ${other} ${title}`;
    } else {
      const hero = heroes[0]!;
      const strength = hero.percents.length > 0 && !isWashedOff(kind) ? ` ${random.pick(hero.percents)}` : '';
      const words = {
        ...parts,
        adjective: random.pick(adjectivesBeside(parts.line)),
        first: hero.name,
        second:
          heroes[1]?.name ??
          random.pick(['Vitamin E', 'Panthenol', 'Oat', 'Aloe'].filter((word) => word !== hero.name)),
        percent: strength,
        joke: random.pick(parts.line.theme.jokes),
      };
      name = random.pick(patterns[brand.style])(words);
      if (shadedKinds.has(kind.sub_group)) name += ` ${random.pick(shades)}`;
    }
    if (brand.specialty === 'men' && random.chance(0.3)) name += ' for Men';
    if (random.chance(0.02)) name += ' Travel Size';
    if (attempt > 8) name += ` No. ${attempt - 7}`;
    name = withoutRepeats(name);
    if (!taken.has(name)) return name;
  }
}

/** Adjectives that don't repeat the name of the range, as in "Evening Calm Calming Water". */
function adjectivesBeside({ theme, word }: ProductLine): readonly string[] {
  const isSaid = (adjective: string) => word.toLowerCase().includes(adjective.slice(0, 4).toLowerCase());
  return theme.adjectives.filter((adjective) => !isSaid(adjective));
}

const isWashedOff = (kind: ProductKind) => /clean|wash|shampoo|shower|scrub|soap/.test(kind.sub_group);

/** Removes repeated words, as in "Retinol Retinol Night Cream". */
const withoutRepeats = (name: string) => name.replace(/\b([\p{L}-]+)( \1\b)+/giu, '$1');
