import { readableText } from '@/language/readableText';

/** One or more ways to say something on each line. */
const anyOf = (lines: string) =>
  lines
    .split('\n')
    .map((line) => line.trim())
    .filter(Boolean)
    .join('|');

/** What announces the ingredients, in the languages that packs carry. Sunscreens and medicines have two lists. */
const headings = anyOf(`
  (?:(?:in-?active|active|(?:non-?)?medicinal|other|full|key)\\s+)?ingredients?
  ingr[eé]dients?(?:\\s+(?:in)?actifs|\\s+(?:non\\s+)?m[eé]dicinaux)?
  ingredientes?(?:\\s+(?:in)?activos)?|principios?\\s+activos?|excipientes
  principes?\\s+actifs?|excipients|ingredienti|inci|sk[lł]adniki
  (?:(?:sonstige|weitere)\\s+)?inhaltsstoffe?|zutaten|(?:(?:arzneilich\\s+wirksame|sonstige|weitere)\\s+)?bestandteile|(?:wirk|aktiv)stoffe?|hilfsstoffe
`);

/** Ordinary words: they announce something with a colon only. */
const otherHeadings = 'composition|composici[oó]n|composizione';

/** These add to a list, above which there need not be a heading. */
const additions =
  '(?:(?:may|also)\\s+)?contains?|(?:puede\\s+)?contener|contiene|(?:peut\\s+)?conten(?:ir|ant)|contient|kann\\s+enthalten|enthält';

/** What a product is praised for not holding. */
const claims = anyOf(`
  free\\s+(?:from|of)|(?:formulated\\s+|made\\s+)?without|(?:does|do)\\s+not\\s+contain|contains?\\s+no(?:ne\\s+of)?|no\\s+added|0\\s?%
  libre\\s+de|sin|no\\s+contiene|frei\\s+von|ohne|enthält\\s+kein\\p{L}*|sans|senza|privo\\s+di|non\\s+contiene|sem|zonder|bez|ne\\s+contient\\s+(?:pas|ni|aucun)
`);

/** What else packs say, mostly behind the list. Europe wants a word about vitamin A on whatever has a retinoid. */
const otherTexts = anyOf(`
  directions|how to use|uses?|apply|warnings?|cautions?|precautions?|avoid|keep|store|storage|if|when using
  for (?:external|adult|topical|professional|use)|not for|patch test|rx only|dermatolog\\p{L}*|(?:highly )?flammable|releases|do not|stop use|ask a doctor|questions|made (?:in|for)|manufactured|distributed|dist
  best before|exp|lot|batch|net (?:wt|weight|vol)|www|https?|\\d+(?:[.,]\\d+)?\\s?(?:ml|g|fl\\.?\\s?oz|oz)
  (?:aust\\s?[rl]|din|ndc|pl|pzn|npn|c\\.?n\\.?)\\W*\\d[\\d/-]+|(?:code )?f\\.i\\.l
  (?:contains|contiene|contient(?: de la)?|enthält) vitamin[ae]? a[.!]
  modo de (?:empleo|uso)|apli[cq]\\p{L}*|advertencias?|precauci[oó]n(?:es)?|evitar|mantener|conservar
  uso (?:externo|cut[aá]neo|t[oó]pico|profesional)|no usar|hecho en|fabricado|distribuido|caducidad|lote
  (?:zur )?anwendung|(?:warn)?hinweise?|vorsicht|auftragen|nur (?:zur|für)|vermeiden|(?:apotheken|verschreibungs)pflichtig|arzneimittel
  enthält formaldehyd\\p{L}*|aufbewahr\\p{L}*|hergestellt|vertrieb|haltbar
  mode d.emploi|conseils?|(?:à )?usage|r[eé]serv[eé]|appliquer|avertissements?|pr[eé]cautions?|[eé]viter|conserver|fabriqu[eé]
`);

const colon = '(?:\\s*[/(][^:,.;•\\n]{0,30})?\\s*:\\s*';
const withColon = `(?:(?:${headings}|${otherHeadings})${colon}|(?:${additions})\\s*:\\s*)`;

/** Nothing but the second list of a medicine is called so, with a colon or without. */
const secondList = 'in-?active\\s+ingredients?(?!\\p{L})';

/** Whatever stands before such a heading is the first list, with a heading of its own or without. */
const isSecondList =
  /^\s*(?:in-?active|other|non-?medicinal|excip|hilfs|sonstige|weitere|ingr\S+ (?:inac|non))/i;

/** Cosmetics have "other ingredients" as well; these are for what has an active one. */
const isInactiveList =
  /^\s*(?:in-?active|non-?medicinal|excip|hilfs|sonstige\s+bestandteile|ingr\S+ (?:inac|non))/i;

const inLine = new RegExp(`(?<!\\p{L}|-|(?:not|no|nicht|free)\\s)(?:${withColon}|${secondList})`, 'giu');
const startsList = new RegExp(
  `^\\s*(?:(?:${headings}|${otherHeadings})${colon}|(?:${headings})(?![\\p{L}-])\\s*)`,
  'iu',
);
const startsAddition = new RegExp(`^\\s*(?:${additions})\\s*:\\s*`, 'iu');
const startsClaim = new RegExp(`^[\\s*•]*(?:${claims})(?![\\p{L}-])`, 'iu');
const startsOther = new RegExp(`^[\\s*•(]*(?:${otherTexts})(?![\\p{L}-])`, 'iu');
const leadsOn = /(?:[,:&]|\s(?:and|or|y|o|und|oder|et|ou))\s*$/i;

/** "Fragrance-free" is no fragrance. */
export const isClaim = (name: string) =>
  startsClaim.test(name) || /[\s-]free$|\p{L}-free\b|\p{L}frei$/iu.test(name);

/** Printed below the bars, in groups; a camera reads an edge beside them as a sign. */
function isBarcode(line: string): boolean {
  const figures = line.replace(/[^\p{Letter}\p{Number}]/gu, '');
  return /^(\d{8}|\d{12,14})$/.test(figures);
}

/** Dots that lead from a name to its amount. A few of them tell as much, and patterns read on from each. */
const longLeader = /(?:[.…]\s*){3,}(?=[.…])/g;

const footnoteMark = /[†‡°⁎∗※¹²³⁴-⁹]+|\(\d\)/g;

/** "*99 % of natural origin" is no strength of the ingredient before it. */
const amountOfFootnote = /((?:^|\s)\*+)\s*\d+(?:[.,]\d+)?\s?%(?=\s*\p{L})/gmu;

/** "Each gram contains", "Cada gramo de gel contiene", "100 g enthalten": how medicines begin their list. */
const doses =
  /(?<!\p{L}|\d)(each|every|cada|chaque|jedes|ein|100|1)\s*(?:g|ml|gr[aá]m\p{L}*)(?:\s+(?!cont|enth)\p{L}+){0,3}\s+(?:cont|enth)\p{L}+\s*:?((?:[^.\n]|\.\d)*)/giu;

/** Such a list with percentages, as others have them. */
const inPercent = (_: string, whole: string, list: string) =>
  `\n${list.replace(/(\d+(?:[.,]\d+)?)\s?(mg|g)\b(?!\/)/gi, (_amount, figure: string, unit: string) => {
    const grams = Number(figure.replace(',', '.')) / (unit.toLowerCase() === 'mg' ? 1000 : 1);
    return `${Number(((grams / (whole === '100' ? 100 : 1)) * 100).toPrecision(3))} %`;
  })}`;

export interface PackText {
  /** What the headings announce. Footnotes have stars, whatever marks are printed. */
  list: string;
  /** What stands before the first of them: all of it, when there is none. */
  before: string;
  /** Whether they announce the rest of what the text before them begins with. */
  isRest: boolean;
  /** Where the active ingredients stand, on a pack that has inactive ones. */
  actives?: string;
}

/** Finds the ingredients in the text of a pack, which also praises, warns and names its maker. */
export function readPack(text: string): PackText {
  const found = { list: [] as string[], before: [] as string[], other: [] as string[] };
  const actives: string[] = [];
  let part: keyof typeof found = 'before';
  let isInClaim = false;
  let isRest = false;
  let isActive = false;
  let hasInactive = false;
  // Sentences keep their full stop: it ends a name, and the end of a line need not.
  const lines = readableText(text)
    .replace(/[^\S\n]+/g, ' ')
    .replace(longLeader, '..')
    .replace(footnoteMark, '*')
    .replace(amountOfFootnote, '$1')
    .replace(doses, inPercent)
    .replace(/drug facts/gi, '\n')
    .split(/\n\s*/);
  const plain = lines.filter((line) => !isBarcode(line)).join('\n');
  for (const statement of plain.replace(inLine, '.\n$&').split(/(?<=[.!])\s+|\n/)) {
    const heading = startsList.exec(statement);
    const addition = startsAddition.exec(statement);
    const opener = heading ?? addition;
    const isClaimed: boolean = !opener && (isInClaim || startsClaim.test(statement));
    isInClaim = isClaimed && leadsOn.test(statement);
    if (isClaimed) continue;

    if (heading && found.list.length === 0) isRest = isSecondList.test(heading[0]);
    if (heading) {
      isActive = !isInactiveList.test(heading[0]);
      hasInactive ||= !isActive;
      part = 'list';
    } else if (addition) part = found.list.length > 0 ? 'list' : 'before';
    else if (startsOther.test(statement)) {
      // "Made in Spain" may also stand above a list that nothing announces.
      if (part === 'before' && !found.before.some((line) => line.includes(','))) continue;
      part = 'other';
    }
    const text = opener ? statement.slice(opener[0].length) : statement;
    found[part].push(text);
    if (part === 'list' && isActive) actives.push(text);
  }
  return {
    list: found.list.join('\n'),
    before: found.before.join('\n'),
    isRest,
    actives: hasInactive ? (actives.length > 0 ? actives : found.before).join('\n') : undefined,
  };
}
