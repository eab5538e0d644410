import { readableText } from '@/language/readableText';

/** Builds a pattern that matches any of the given lines. */
const anyOf = (lines: string) =>
  lines
    .split('\n')
    .map((line) => line.trim())
    .filter(Boolean)
    .join('|');

/** Headings of ingredient lists, in the languages of packs. Sunscreens and medicines have two lists. */
const headings = anyOf(`
  (?:(?:in-?active|active|(?:non-?)?medicinal|other|full|key)\\s+)?ingredients?
  ingr[eé]dients?(?:\\s+(?:in)?actifs|\\s+(?:non\\s+)?m[eé]dicinaux)?
  ingredientes?(?:\\s+(?:in)?activos)?|principios?\\s+activos?|excipientes
  principes?\\s+actifs?|excipients|ingredienti|inci|sk[lł]adniki
  (?:(?:sonstige|weitere)\\s+)?inhaltsstoffe?|zutaten|(?:(?:arzneilich\\s+wirksame|sonstige|weitere)\\s+)?bestandteile|(?:wirk|aktiv)stoffe?|hilfsstoffe
`);

/** Headings that are ordinary words, and only count before a colon. */
const otherHeadings = 'composition|composici[oó]n|composizione';

/** Words that begin an addition to a list of ingredients, such as "may contain", with or without a heading above. */
const additions =
  '(?:(?:may|also)\\s+)?contains?|(?:puede\\s+)?contener|contiene|(?:peut\\s+)?conten(?:ir|ant)|contient|kann\\s+enthalten|enthält';

/** Words that begin a claim about missing ingredients, such as "free from", or that are a claim by themselves. */
const claims = anyOf(`
  free\\s+(?:from|of)|(?:formulated\\s+|made\\s+)?without|(?:does|do)\\s+not\\s+contain|contains?\\s+no(?:ne\\s+of)?|no\\s+added|0\\s?%
  libre\\s+de|sin|no\\s+contiene|frei\\s+von|ohne|enthält\\s+kein\\p{L}*|sans|senza|privo\\s+di|non\\s+contiene|sem|zonder|bez|ne\\s+contient\\s+(?:pas|ni|aucun)
  (?:vegan[ao]?|non?[ -]comedog\\p{L}*|h[iy]poal+erg\\p{L}*)[.!]?$
`);

/**
 * Words that begin other texts on packs, mostly after the list. In the EU, products with retinoids carry a note about
 * vitamin A.
 */
const otherTexts = anyOf(`
  directions|how to use|uses?|apply|warnings?|cautions?|precautions?|avoid|keep|store|storage|if|when using
  for (?:external|adult|topical|professional|use)|not for|patch test|rx only|dermatol[oó]g\\p{L}*|(?:highly )?flammable|releases|do not|stop use|ask a doctor|questions|made (?:in|for)|manufactured|distributed|dist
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
const withColon = `(?:${headings}|${otherHeadings}|${additions})${colon}`;

/** The heading of a medicine's second list, which is clear even without a colon. */
const secondList = 'in-?active\\s+ingredients?(?!\\p{L})';

/** Headings of a second list: the text before them is the first list, even without a heading. */
const isSecondList =
  /^\s*(?:in-?active|other|non-?medicinal|excip|hilfs|sonstige|weitere|ingr\S+ (?:inac|non))/i;

/**
 * Headings for inactive ingredients, which only products with active ones have; "other ingredients" is also used on
 * cosmetics.
 */
const isInactiveList =
  /^\s*(?:in-?active|non-?medicinal|excip|hilfs|sonstige\s+bestandteile|ingr\S+ (?:inac|non))/i;

const inLine = new RegExp(`(?<!\\p{L}|-|(?:not|no|nicht|free)\\s)(?:${withColon}|${secondList})`, 'giu');
const startsList = new RegExp(
  `^\\s*(?:(?:${headings}|${otherHeadings})${colon}|(?:${headings})(?![\\p{L}-])\\s*)`,
  'iu',
);
const startsAddition = new RegExp(`^\\s*(?:${additions})${colon}`, 'iu');
const startsClaim = new RegExp(`^[\\s*•]*(?:${claims})(?![\\p{L}-])`, 'iu');
const startsOther = new RegExp(`^[\\s*•(]*(?:${otherTexts})(?![\\p{L}-])`, 'iu');
const leadsOn = /(?:[,:&]|\s(?:and|or|y|o|und|oder|et|ou))\s*$/i;

/** Whether a name is a claim, such as "Fragrance-free", and not an ingredient. */
export const isClaim = (name: string) =>
  startsClaim.test(name) || /[\s-]free$|\p{L}-free\b|\p{L}frei$/iu.test(name);

/** Whether a line is the number of a barcode. It is printed in groups, and a camera can add signs at its edges. */
function isBarcode(line: string): boolean {
  const figures = line.replace(/[^\p{Letter}\p{Number}]/gu, '');
  return /^(\d{8}|\d{12,14})$/.test(figures);
}

/** Dot leaders between a name and its amount. They are shortened, because patterns would be tried from each dot. */
const longLeader = /(?:[.…]\s*){3,}(?=[.…])/g;

const footnoteMark = /[†‡°⁎∗※¹²³⁴-⁹]+|\(\d\)/g;

/** The amount in a footnote such as "*99 % of natural origin", which isn't the strength of the ingredient before it. */
const amountOfFootnote = /((?:^|\s)\*+)\s*\d+(?:[.,]\d+)?\s?%(?=\s*\p{L})/gmu;

/**
 * The beginning of a medicine's list, such as "Each gram contains", "Cada gramo de gel contiene" or "100 g enthalten".
 */
const doses =
  /(?<!\p{L}|\d)(each|every|cada|chaque|jedes|ein|100|1)\s*(?:g|ml|gr[aá]m\p{L}*)(?:\s+(?!cont|enth)\p{L}+){0,3}\s+(?:cont|enth)\p{L}+\s*:?((?:[^.\n]|\.\d)*)/giu;

/** Converts a medicine's list from grams to percentages, as on other packs. */
const inPercent = (_: string, whole: string, list: string) =>
  `\n${list.replace(/(\d+(?:[.,]\d+)?)\s?(mg|g)\b(?!\/)/gi, (_amount, figure: string, unit: string) => {
    const grams = Number(figure.replace(',', '.')) / (unit.toLowerCase() === 'mg' ? 1000 : 1);
    return `${Number(((grams / (whole === '100' ? 100 : 1)) * 100).toPrecision(3))} %`;
  })}`;

export interface PackText {
  /** The text below headings of ingredient lists. All footnote marks are replaced by stars. */
  list: string;
  /** The text before the first heading, or all of it if there is none. */
  before: string;
  /** Whether the first heading is that of a second list, so that the first one is in `before`. */
  isRest: boolean;
  /** The text with the active ingredients, if the pack also lists inactive ones. */
  actives?: string;
}

/** Finds the ingredient lists in the text of a pack, among claims, warnings and addresses. */
export function readPack(text: string): PackText {
  const found = { list: [] as string[], before: [] as string[], other: [] as string[] };
  const actives: string[] = [];
  let part: keyof typeof found = 'before';
  let isInClaim = false;
  let isRest = false;
  let isActive = false;
  let hasInactive = false;
  // Sentences keep their full stops, because a full stop ends a name, while the end of a line may not.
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
      // A text such as "Made in Spain" can also come before a list without a heading.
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
