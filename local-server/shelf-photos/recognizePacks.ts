import { wordsOf } from '../search/columnWords';
import { typosBetween } from '../search/typos';
import type { Label } from './labelsOf';

export interface Pack {
  name: string;
  brand: string;
}

export interface RecognizedPack extends Pack {
  is_skincare_product: boolean;
}

/** The brand or name of a pack on which it can't be read. */
export const unknown = 'Unknown';

interface KnownPack {
  pack: Pack;
  words: { brand: readonly string[]; name: readonly string[] };
}

interface Match {
  known: KnownPack;
  /** The words of the pack that were found on the label, in the label's spelling. */
  found: string[];
  strength: number;
}

/** Words on things that stand beside the skincare in bathrooms and kitchens. */
const otherThings =
  /\b(dish(washing)?|laundry|detergent|bleach|softener|descaler|ketchup|mustard|mayonnaise|coffee|beer|vodka|chocolate bar|lavavajillas|detergente|suavizante|lejia|limpiahogar|mostaza|cerveza|cafe|spulmittel|waschmittel|weichspuler|kaffee|bier)\b/;

const letters = (words: readonly string[]) => words.reduce((sum, word) => sum + word.length, 0);

/** Looks for the packs that labels belong to. Each label is read with mistakes, and says more than brand and name. */
export function recognizePacks(labels: readonly Label[], catalogue: readonly Pack[]): RecognizedPack[] {
  const packs = catalogue.map((pack) => {
    const brand = wordsOf(pack.brand);
    return { pack, words: { brand, name: wordsOf(pack.name).filter((word) => !brand.includes(word)) } };
  });
  const brands = [...new Set(catalogue.map(({ brand }) => brand))].filter(Boolean);
  const found = labels.flatMap((label) => {
    const known = knownPacks(label, packs);
    return known.length > 0 ? known : unknownPack(label, brands);
  });
  return found.filter(
    ({ name, brand }, at) => found.findIndex((one) => one.name === name && one.brand === brand) === at,
  );
}

/** The product on a label, or several products whose labels were read as one. */
function knownPacks(label: Label, packs: readonly KnownPack[]): RecognizedPack[] {
  const found: RecognizedPack[] = [];
  const rest = label.flatMap(({ text }) => wordsOf(text));
  let matches = findMatches(packs, rest);
  while (matches.length > 0) {
    const best = matches.reduce((one, other) => (other.strength > one.strength ? other : one));
    found.push({ ...best.known.pack, is_skincare_product: true });
    for (const word of best.found) rest.splice(rest.indexOf(word), 1);
    // A found product takes its words from the label, so only earlier matches can still fit.
    matches = findMatches(
      matches.map(({ known }) => known),
      rest,
    );
  }
  return found;
}

function findMatches(packs: readonly KnownPack[], text: readonly string[]): Match[] {
  const remembered = new Map<string, string | undefined>();
  const inText = (word: string) => {
    if (!remembered.has(word)) remembered.set(word, findIn(text, word));
    return remembered.get(word) ?? [];
  };
  return packs.flatMap((known) => {
    const { words } = known;
    const brand = words.brand.flatMap(inText);
    const name = [...new Set(words.name.flatMap(inText))];
    const brandShare = letters(brand) / letters(words.brand);
    const nameShare = letters(name) / letters(words.name);
    // Half a name without its brand could be anybody's "cleansing gel".
    const isSure = (brandShare > 0.4 && nameShare > 0.6) || (name.length > 2 && nameShare > 0.9);
    const strength = (letters(brand) + letters(name)) * (brandShare + nameShare);
    return isSure ? [{ known, found: [...new Set([...brand, ...name])], strength }] : [];
  });
}

const findIn = (text: readonly string[], word: string) =>
  text.find((read) => typosBetween(word, read, false) !== undefined);

/** A pack that isn't in the catalogue. Its brand may be known; else the one line in much larger letters names it. */
function unknownPack(label: Label, brands: readonly string[]): RecognizedPack[] {
  const text = label.flatMap((line) => wordsOf(line.text));
  const brand = brands.find((one) => wordsOf(one).every((word) => findIn(text, word)));
  // A word or two are too often a pattern that was read as letters.
  if (!brand && text.filter((word) => /^\p{Letter}{4,}$/u.test(word)).length < 3) return [];

  const heading = label.find((line) =>
    label.every((other) => other === line || other.height * 1.25 < line.height),
  );
  const inHeading = legibleWords(heading?.text ?? '');
  const others = label.filter((line) => brand || line !== heading).flatMap((line) => legibleWords(line.text));
  const name = brand ? others.filter((word) => !isPartOf(word, brand)) : others;
  const isNamed = name.length > 0;
  return [
    {
      name: (isNamed ? name.slice(0, 10) : brand ? [] : inHeading).join(' ') || unknown,
      brand: brand ?? ((isNamed && inHeading.join(' ')) || unknown),
      is_skincare_product: !otherThings.test(text.join(' ')),
    },
  ];
}

const isPartOf = (word: string, brand: string) =>
  wordsOf(word).every((part) => wordsOf(brand).some((own) => typosBetween(own, part, false) !== undefined));

/** The words of a line as printed, without the signs that edges are read as. */
const legibleWords = (line: string) =>
  line.match(/[\p{Letter}\p{Number}][\p{Letter}\p{Number}%'’-]+/gu) ?? [];
