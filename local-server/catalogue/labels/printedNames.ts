import { isClaim } from './packText';

const longestName = 120;
/**
 * The most names that are read from a label, three times as many as the longest one has: each unknown name is compared
 * with all known ones.
 */
const mostNames = 300;
const mostWords = 8;

const number = String.raw`[<>≤≥]?\s*(?!0+(?:[.,]0+)?\s*%)\d+(?:[.,]\d+)?\s*`;
const unit = String.raw`(?:%|percent\b|mg(?:\/(?:g|ml))?\b|g\/(?:100 ?)?(?:g|ml)\b|ppm\b|(?:i\.?u\.?|units)\b(?:\/g)?)(?:\s*\(?w\/[wv]\)?)?`;
/** An ingredient's amount, with dots before it, as in "Avobenzone..... 3%" or "Octocrylene (80 mg/g)". */
const amount = new RegExp(
  String.raw`\(\s*${number}${unit}\s*\)|(?:\s+(?:al|at|zu|à))?[.…\s]*(?<![\p{L}\d-])${number}${unit}[.…]*`,
  'giu',
);

const amountOfNano = new RegExp(String.raw`(?:${amount.source})\s*\(nano\)`, 'giu');

/** An ingredient's purpose, which medicines print beside its amount. */
const purposes = [
  String.raw`(?:\(in each \w+\)\s*)?purposes?:?(?:[^\S\n]+\S+){0,2}`,
  'sunscreens?|acne (?:treatment|medication)|skin (?:protectant|lightener)|(?:wart|corn) remover',
  '(?:first aid )?(?:antiseptic|antibiotic)|antifungal|anti-?(?:itch|dandruff|perspirant|cavity)',
  '(?:(?:topical|external|local) )?(?:analgesic|anesthetic)',
].join('|');
const purpose = new RegExp(String.raw`(?<=^|[;\n])[\s.…]*\(?(?:${purposes})\)?[\s.]*(?=$|[;\n])`, 'gi');

/**
 * Separators between names. A comma between digits can be part of a name (1,2-hexanediol), but not in a list of colours
 * (77491,77492).
 */
const separator = /[;•·●|]|(?<!(?:^|[\s(/,])\d{1,2}),|,(?!\d)|\s[-–—]\s|\.\s|\.$/;

const bracket = /[([{][^()[\]{}]{0,160}[)\]}]/g;
/** Placeholders for separators inside brackets, so that the text isn't split there. */
const hiding: readonly (readonly [mark: string, stand: string])[] = [
  [',', '\uE000'],
  [';', '\uE001'],
  ['•', '\uE002'],
];
const hide = (text: string) =>
  text.replace(bracket, (inside) =>
    hiding.reduce((hidden, [mark, stand]) => hidden.replaceAll(mark, stand), inside),
  );
const show = (text: string) => hiding.reduce((shown, [mark, stand]) => shown.replaceAll(stand, mark), text);

/** A comma inside a name, as in "Toluene-2,5-diamine", but not the first one in "Ceteareth-20,1,2-hexanediol". */
const commaWithin = /(?<=-\d),(?=\d-)/g;

/** Whether a text is a sentence and not a name, by words such as "your" and "is". */
const isSentence = (name: string) =>
  name.split(' ').length > 3 &&
  /\s(?:for|with|your|is|are|to|this|tested|para|tu|es|für|mit|ist|pour|avec|votre)\s/i.test(name);

/** A name has at least three letters; the number of a batch has fewer. */
const threeLetters = /(?:\p{L}.*){3}/u;

/** The names in a list of ingredients as printed, without amounts, purposes and footnotes. */
export function printedNames(text: string, isKnown: (name: string) => boolean): string[] {
  const list = hide(
    text
      .replace(/\bC\.?\s?I\.?\s?(?=\d{5})/gi, 'CI ')
      .replace(/[([]?\+\s?\/\s?-[)\]]?/g, ';')
      .replace(amountOfNano, ' (nano);')
      .replace(amount, ';')
      .replace(purpose, ';')
      .replace(/[®™]+/g, '')
      .replace(commaWithin, '\uE000'),
  );
  const names = list.split(separator);
  return (names.length > 1 ? names.flatMap((name) => splitLines(name, isKnown)) : list.split('\n'))
    .map((name) => show(name).replace(/\s+/g, ' ').trim())
    .flatMap((name) => withoutFootnotes(name, isKnown))
    .map(withoutMarks)
    .filter(
      (name) =>
        (threeLetters.test(name) || isKnown(name)) && !isClaim(name) && (!isSentence(name) || isKnown(name)),
    )
    .flatMap((name) => separateNames(name, isKnown))
    .filter((name) => name.length <= longestName)
    .slice(0, mostNames);
}

/** Removes footnotes. A star after a blank begins a footnote, or an ingredient that has one. */
function withoutFootnotes(text: string, isKnown: (name: string) => boolean): string[] {
  const isNamed = (name: string) => isKnown(name) || withoutCommas(name, isKnown) !== undefined;
  if (!text.includes('*') || isNamed(text)) return [text];
  return text.split(/(?<=^|\s)(?=\*)/).filter((part) => !part.startsWith('*') || isNamed(part));
}

/**
 * Removes footnote marks, unpaired brackets, amounts in grams, and pharmacy standards such as "USP". A colour without
 * its letters gets "CI" back.
 */
function withoutMarks(name: string): string {
  const plain = name
    .replace(/\*+/g, '')
    .replace(/^[)\]}\s+&]+|[([{\s]+$/g, '')
    .replace(/^(?:and|y|e|und|et)\s+/i, '')
    .replace(/^([^([{]*)[)\]}]+$/, '$1')
    .replace(/\s\d+[.,]\d+$/, '')
    .replace(/\s(?:USP|NF|BP|Ph\. ?Eur\.?)$/, '')
    .trim();
  return /^\d{5}$/.test(plain) ? `CI ${plain}` : plain;
}

/** Joins names that run over two lines of a comma-separated list. A line break only ends a name that is known. */
function splitLines(text: string, isKnown: (name: string) => boolean): string[] {
  const names: string[] = [];
  for (const line of text.split('\n')) {
    const before = names.at(-1);
    const whole = `${before ?? ''} ${line}`.trim();
    if (before === undefined || (isKnown(before) && !isKnown(whole))) names.push(line);
    else names[names.length - 1] = whole;
  }
  return names;
}

/** Names of compounds, in which a slash doesn't separate translations. */
const compound = /polymer|ferment|filtrate|lysate|glycerides?$|esters?$/i;

/** Separates names that are printed as one, such as groups and translations. */
function separateNames(printed: string, isKnown: (name: string) => boolean): string[] {
  if (isKnown(printed) && !/[,;•]/.test(printed)) return [printed];
  // The heading of a group, as in "Preservatives: Phenoxyethanol", is dropped.
  const grouped = /^[^:()]{3,40}:\s*(.+)$/.exec(printed)?.[1];
  if (grouped && isKnown(grouped)) return [grouped];

  const outer = printed
    .replace(/[([{][^()[\]{}]*[)\]}]?/g, ' ')
    .replace(/\s+/g, ' ')
    .trim();
  const inside = [...printed.matchAll(/[([{]([^()[\]{}]*)[)\]}]?/g)].flatMap(([, text = '']) =>
    text.split(/[,;•]\s*/),
  );
  // "Perfume (Linalool, Limonene)" has three ingredients; in "Preservatives (…)" the first word is only a heading.
  if (inside.length > 1 && inside.some(isKnown)) {
    return isKnown(outer) ? [outer, ...inside.filter(isKnown)] : inside;
  }

  const translations = outer.split(/\s*[/\\]\s*/);
  if (translations.length > 1 && !compound.test(outer)) {
    const known = translations.filter(isKnown);
    const color = known.find((name) => /^CI /i.test(name));
    if (known.length > 0) return color ? [color] : known;
  }
  return withoutCommas(outer, isKnown) ?? [printed];
}

/** Splits names without commas, as in "Water Glycerin Cetyl Alcohol", if every word belongs to a known name. */
function withoutCommas(text: string, isKnown: (name: string) => boolean): string[] | undefined {
  const words = text.split(' ').filter((word) => !/^(?:and|&|et|y|und|\+)$/i.test(word));
  const names: string[] = [];
  for (let from = 0; from < words.length;) {
    let to = Math.min(words.length, from + mostWords);
    while (to > from && !isKnown(words.slice(from, to).join(' '))) to -= 1;
    if (to === from) return undefined;
    names.push(words.slice(from, to).join(' '));
    from = to;
  }
  return names.length > 1 ? names : undefined;
}
