import { wordsOf } from '../search/columnWords';
import { typosBetween } from '../search/typos';

export interface Pack {
  name: string;
  brand: string;
}

/** Which packs a photo's print belongs to, and what it says that belongs to none. */
export interface Recognition<Known extends Pack> {
  known: Known[];
  /** The longest words of packs that nobody knows, a text a pack. */
  unknown: string[];
}

interface Words {
  brand: readonly string[];
  name: readonly string[];
}

interface Match<Known> {
  pack: Known;
  /** Of the pack's words, those that stand in the text, as they stand there. */
  found: string[];
  strength: number;
}

const letters = (words: readonly string[]) => words.reduce((sum, word) => sum + word.length, 0);

/**
 * Looks for packs in the texts of one photo. The texts may overlap, as parts of a photo do; each of them is read with
 * mistakes, and words of neighbours stand between each other.
 */
export function recognizePacks<Known extends Pack>(
  texts: readonly string[],
  catalogue: readonly Known[],
): Recognition<Known> {
  const packs = catalogue.map((pack) => {
    const brand = wordsOf(pack.brand);
    return { pack, words: { brand, name: wordsOf(pack.name).filter((word) => !brand.includes(word)) } };
  });
  const known = new Set<Known>();
  const rests = texts.map((text) => {
    const rest = wordsOf(text);
    let matches = findMatches(packs, rest);
    while (matches.length > 0) {
      const best = matches.reduce((one, other) => (other.strength > one.strength ? other : one));
      known.add(best.pack);
      for (const word of best.found) rest.splice(rest.indexOf(word), 1);
      // With fewer words left, nobody else can become a match.
      const others = new Set(matches.map(({ pack }) => pack));
      matches = findMatches(
        packs.filter(({ pack }) => others.has(pack)),
        rest,
      );
    }
    return rest;
  });
  const explained = [...known].flatMap(({ name, brand }) => wordsOf(`${brand} ${name}`));
  return { known: [...known], unknown: unknownPacks(rests, explained) };
}

function findMatches<Known>(
  packs: readonly { pack: Known; words: Words }[],
  text: readonly string[],
): Match<Known>[] {
  const remembered = new Map<string, string | undefined>();
  const inText = (word: string) => {
    if (!remembered.has(word)) {
      remembered.set(
        word,
        text.find((read) => typosBetween(word, read, false) !== undefined),
      );
    }
    return remembered.get(word) ?? [];
  };
  return packs.flatMap(({ pack, words }) => {
    const brand = words.brand.flatMap(inText);
    const name = [...new Set(words.name.flatMap(inText))];
    const brandShare = letters(brand) / letters(words.brand);
    const nameShare = letters(name) / letters(words.name);
    // Half a name without its brand could be anybody's "cleansing gel".
    const isSure = (brandShare > 0.4 && nameShare > 0.6) || (name.length > 2 && nameShare > 0.9);
    const strength = (letters(brand) + letters(name)) * (brandShare + nameShare);
    return isSure ? [{ pack, found: [...new Set([...brand, ...name])], strength }] : [];
  });
}

/** What is left of the parts of a photo, without scraps of packs that are known and without repetitions. */
function unknownPacks(rests: readonly (readonly string[])[], explained: readonly string[]): string[] {
  const packs: string[][] = [];
  const isPartOf = (word: string, others: readonly string[]) =>
    others.some((other) => other.includes(word) || typosBetween(other, word, false) !== undefined);
  const legible = rests.map((rest) =>
    rest.filter((word) => /^\p{Letter}{4,}$/u.test(word) && !isPartOf(word, explained)),
  );
  // The whole pack before the part that its neighbour's photo shows of it.
  for (const words of legible.toSorted((one, other) => letters(other) - letters(one))) {
    const isNew = !words.some((word) => packs.some((pack) => isPartOf(word, pack)));
    // Two words are too often a pattern that was read as letters.
    if (words.length > 2 && isNew) packs.push(words.slice(0, 8));
  }
  return packs.map((words) => words.map((word) => word[0]!.toUpperCase() + word.slice(1)).join(' '));
}
