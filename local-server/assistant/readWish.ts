import { allStrongClasses, classesThatBurn } from '@/product-knowledge/ingredients/strongClasses';

import { concernWords } from './concernWords';
import { ingredientsIn } from './ingredientNames';
import { cheap, inCurrency, type Price, priceIn } from './priceIn';
import { refusalIn, refusedIn, withoutRefusal } from './refusedIn';
import { personIn } from './understanding/person';
import { asksFor, hesitation, type Question, patternOf } from './reply';
import { topicOf } from './understanding/subjects';

interface Kind {
  en: string;
  es: string;
  de: string;
  /** The catalogue's product groups. */
  groups: readonly string[];
  /** What people call such a product. */
  words: string;
}

const allCreams =
  'day cream, night cream, moisturizing gel, moisturizing lotion, day cream spf, face balm and butter';

/** In order of precedence: a hand cream is a cream too, so it comes first. */
const kinds: readonly Kind[] = `
eye cream | contorno de ojos | Augencreme | eye cream | eye cream*, contorno de ojos, crema de ojos, augencreme*, augenpflege
sunscreen | protector solar | Sonnencreme | sun protection | sunscreen*, sun cream*, suncream*, sunblock, spf, sun protection, protector solar, protector*, crema solar, crema del sol, proteccion solar, sonnencreme*, sonnenschutz*, lsf
hand soap | jabón de manos | Handseife | hand soap | hand soap*, hand wash, jabon de manos, handseife*
hand cream | crema de manos | Handcreme | hand cream | hand cream*, my hands, dry hands, cracked hands, crema de manos, las manos, para manos, handcreme*, hande
foot cream | crema de pies | Fußcreme | foot care | foot cream*, my feet, my heels, crema de pies, los pies, talones, fusscreme*, fusse, fersen
lip balm | bálsamo labial | Lippenpflege | lip care | lip balm*, lips, chapstick, labios, balsamo labial, cacao, lippenpflege, lippenbalsam, lippen
body lotion | crema corporal | Bodylotion | body milk and lotion, body cream, body balm and butter | body lotion*, body cream*, body butter, my legs, crema corporal, crema del cuerpo, leche corporal, las piernas, bodylotion*, korpercreme*, korperlotion*, beine
shower gel | gel de ducha | Duschgel | bath and shower gel | shower gel*, body wash, gel de ducha, duschgel*
deodorant | desodorante | Deo | deodorant, deodorant cream | deodorant*, deo, antiperspirant*, desodorante*, antitranspirant*
shampoo | champú | Shampoo | shampoo | shampoo*, champu*
conditioner | acondicionador | Spülung | conditioner | conditioner*, hair mask, acondicionador*, spulung*, haarmaske*
beard and hair oil | aceite para barba y pelo | Bart- und Haaröl | haircare | beard, hair oil*, la barba, aceite para el pelo, bart, bartol*, haarol*
mascara and eyeliner | maquillaje de ojos | Augen-Make-up | eye makeup | mascara*, eyeliner*, rimel, wimperntusche
powder and blush | polvos y colorete | Puder und Rouge | makeup | powder*, blush*, polvos, colorete, puder, rouge
perfume | perfume | Parfum | perfume | eau de, cologne, colonia
after-sun care | aftersun | After-Sun-Pflege | aftersun | aftersun, after sun
shaving care | cuidado del afeitado | Rasurpflege | shaving | shaving foam, shaving cream, aftershave, espuma de afeitar, rasierschaum, rasierwasser
nail care | cuidado de uñas | Nagelpflege | nail care | nail polish, cuticle oil, esmalte*, nagellack*, nagelol
toothpaste | pasta de dientes | Zahnpasta | oral care | toothpaste, mouthwash, pasta de dientes, zahnpasta
foundation | base de maquillaje | Foundation | foundation, bb and cc cream | foundation*, bb cream, base de maquillaje, make up, makeup, maquillaje
concealer | corrector | Concealer | concealer | concealer*, corrector*
lipstick | barra de labios | Lippenstift | lip stick | lipstick*, pintalabios, lippenstift*
make-up remover | desmaquillante | Make-up-Entferner | makeup remover, oil cleanser, micellar water | remover*, micellar*, desmaquillante*, agua micelar, entferner*, mizellen*
cleanser | limpiador | Reinigung | gel cleanser, foam cleanser, cream cleanser, face wash | cleanser*, face wash, facewash, wash my face, limpiador*, reinigung*, waschgel*
toner | tónico | Gesichtswasser | toner | toner*, tonico*, gesichtswasser
serum | sérum | Serum | serum | serum*, suero*, seren
scrub | exfoliante con granos | Peeling mit Körnern | scrub | scrub*
exfoliator | exfoliante | Peeling | peeling exfoliator | exfoliat*, peel*, exfoliante*
mask | mascarilla | Maske | treatment mask, sheet mask, clay and mud mask | mask, masks, mascarilla*, maske*
face oil | aceite facial | Gesichtsöl | face oil | face oil*, aceite facial, gesichtsol*
night cream | crema de noche | Nachtcreme | night cream | night cream*, night moisturi*, overnight cream, crema de noche, nachtcreme*, nachtpflege
day cream | crema de día | Tagescreme | day cream, day cream spf, moisturizing lotion | day cream*, crema de dia, tagescreme*
cream | crema | Creme | ${allCreams} | cream*, moisturi*, lotion*, crema*, hidratante*, locion*, creme*, feuchtigkeitspflege
`
  .trim()
  .split('\n')
  .map((row) => {
    const [en = '', es = '', de = '', groups = '', words = ''] = row.split(' | ');
    return { en, es, de, groups: groups.split(', '), words };
  });

const skinTypes: Readonly<Record<string, string>> = {
  // "Dry cheeks and a shiny nose" is neither dry nor oily.
  combination: `combination, mixta, mischhaut, t zone, zona t, shiny nose, nose is shiny, nose gets shiny, nariz me brilla,
    nariz brilla, nase glanzt, glanzende nase`,
  oily: 'oily, greasy, grasa, fettig*, olig*',
  dry: 'dry, seca, trocken*',
  normal: 'normal, normale',
};

const wishes = `recommend*, suggest*, which, best, find, looking for, need, show, buy, want, something for, product*, any good,
  recomiend*, recomend*, que crema, que serum, que limpiador, que protector, cual, mejor, busco, quiero, comprar, algo para, producto*,
  empfiehl*, empfehl*, welche*, beste*, suche, kaufen, etwas gegen, produkt*`;

/** Tags of the catalogue that a question asks for by a word such as "vegan". */
const choices: Readonly<Record<string, string>> = {
  tag_vegan: 'vegan*',
  tag_halal: 'halal',
  tag_allergen: 'hypoallergen*, hipoalergen*',
  tag_comedogenic: 'non comedogenic, noncomedogenic, no comedogen*, nicht komedogen*',
  tag_fragrance: 'unscented, unperfumed, unparfumiert*',
};

/** "How much cream do I need?" asks for no product. */
const wonders = (question: Question) =>
  asksFor(question, 'how, why, when, como, por que, cuando, wie, warum, wann');

/** Whether the question asks for products. */
export const isWish = (question: Question) =>
  question.isMeantAsWish === true ||
  topicOf(question) === 'search' ||
  ((asksFor(question, [wishes, cheap, ...Object.values(choices)].join(', ')) ||
    refusalIn(question.text) !== '' ||
    priceIn(question.text) !== undefined) &&
    !wonders(question));

/** Includes questions that merely name a product: "And a serum?" */
export const wantsProduct = (question: Question) =>
  isWish(question) || (kindIn(question) !== undefined && !wonders(question));

/** Whether a product is wanted without a concern being named: "what cream hides it?" */
export const wantsAnything = (question: Question) => !keyIn(question, concernWords) && wantsProduct(question);

/** What is shown if no night cream fits: oily skin, say, has gels for the evening. */
export const withAnyCream = (wish: Wish): Wish =>
  ['night cream', 'day cream'].includes(wish.kind?.en ?? '') ? { ...wish, kind: kinds.at(-1) } : wish;

const keyIn = (question: Question, words: Readonly<Record<string, string>>) =>
  Object.keys(words).find((key) => asksFor(question, words[key]!));

/** Finds the kind of product, the skin type and the concern in a question. */
const partsOfWish = [
  kinds.map(({ words }) => words),
  Object.values(skinTypes),
  Object.values(concernWords),
].map((phrases) => patternOf(phrases.join(', ')));

/** An earlier question with what the new one names instead: after "and a cream?" it wants a cream and no serum. */
export const withReplaced = (earlier: string, text: string): string =>
  partsOfWish.reduce((rest, part) => {
    const [named] = text.match(part) ?? [];
    return named ? rest.replace(part, named) : rest;
  }, earlier);

const namedKind = (question: Question) => kinds.find(({ words }) => asksFor(question, words));

/** The kind of product that is wanted: creams if the question names neither a kind nor a concern. */
function kindIn(question: Question): Kind | undefined {
  const isForSkin = question.isMeantAsWish && keyIn(question, skinTypes);
  const isForAny = (isForSkin || topicOf(question) === 'search') && !keyIn(question, concernWords);
  return namedKind(question) ?? (isForAny ? kinds.at(-1) : undefined);
}

/** What somebody wants, read from the question and the profile. */
export function readWish(question: Question) {
  const { text, concerns } = question;
  const concern = keyIn(question, concernWords);
  const refused = refusedIn(text);
  const { isPregnant, age } = personIn(question);
  const chosen = Object.keys(choices).filter((tag) => asksFor(question, choices[tag]!));
  const tags = [...new Set([...chosen, ...refused.tags])];
  return {
    kind: kindIn(question),
    concern,
    /** Only the skin type that the question names, not the profile's. */
    skinType: keyIn(question, skinTypes),
    // "Micellar water" is a cleanser, no wish for water.
    ingredient: ingredientsIn(withoutRefusal(text)).find(({ name }) => name !== 'Water'),
    refused,
    price: priceIn(text),
    isPregnant,
    tags,
    extras: [...tags, ...(isPregnant ? ['tag_pregnant'] : [])],
    burning:
      age === 'child' ? allStrongClasses : classesThatBurn([...concerns, ...(concern ? [concern] : [])]),
  };
}

/** "Is shampoo without sulfates better?" */
const asksForOpinion =
  /^ (?:can i|should i|do(?! you have )|does|(?:is|are)(?! there )|puedo|debo|es|son|kann ich|soll ich|ist|sind|lohnt) /;

const questionWords = 'what, why, who, does, do, que es, que hace, quien, was, warum, wer';

/** "It's for my son", "my daughter needs one too" */
const forSomebody = new RegExp(
  `^${hesitation}(?: (?:it s|its|it is|es|ist|das ist))? (?:for|para|fur) | (?:needs|wants) (?:one|some) | (?:necesita|quiere) (?:uno|una) | (?:braucht|will) auch ein`,
);

/** "With retinol?", "uno con vitamina C" */
const withIngredient = /^ (?:[^ ]+ ){0,2}(?:with|con|mit) (?:[^ ]+ ){1,4}$/;

/** "Vegan, please", "for my dad, he has sensitive skin": narrows an earlier wish down, and names no product itself. */
export const isDetail = (question: Question) =>
  namedKind(question) === undefined &&
  !wonders(question) &&
  !asksForOpinion.test(question.text) &&
  (asksFor(question, cheap) ||
    (!asksFor(question, questionWords) &&
      (priceIn(question.text) !== undefined ||
        refusalIn(question.text) !== '' ||
        forSomebody.test(question.text) ||
        (withIngredient.test(question.text) && ingredientsIn(question.text).length > 0) ||
        [skinTypes, concernWords, choices].some((words) => keyIn(question, words) !== undefined))));

const beforeTime =
  'what about|how about|something|one|for|in|at|the|algo|una?|para|por|de|la|el|was|etwas|eine?|fur|am|zur?|den|die';

/** Questions that name a time of day and nothing else, and the cream that is used then. */
const creamsByTime = [
  ['night cream', 'evenings?|nights?|bedtime|noches?|abends?|nachts?'],
  ['day cream', 'mornings?|day|daytime|manyanas?|dia|morgens?|tag|tagsuber'],
].map(([cream, times]) => ({
  cream,
  time: new RegExp(`^${hesitation}(?: (?:${beforeTime}))* (?:${times})(?: (?:please|por favor|bitte))? $`),
}));

/** "And at night?" */
export const namesTimeAlone = (text: string) => creamsByTime.some(({ time }) => time.test(text));

const faceCreams = ['sunscreen', 'day cream', 'night cream', 'cream'];

/** "And for the evening?" asks for a night cream if a cream was wanted before. */
export function withCreamNamed(text: string, before: Question): string {
  const found = creamsByTime.find(({ time }) => time.test(text));
  return found && wantsProduct(before) && faceCreams.includes(kindIn(before)?.en ?? '')
    ? ` and a ${found.cream} `
    : text;
}

/** "Cream without soy, up to 20 euros" asks for products, whatever else it sounds like. */
export function isExactWish(question: Question): boolean {
  const { kind, concern, refused, price, tags } = readWish(question);
  const isCheap = asksFor(question, cheap) && topicOf(question) !== 'price';
  const isTagged = tags.length > 0 && !asksFor(question, questionWords);
  return (
    (kind ?? concern) !== undefined &&
    (price !== undefined ||
      question.isMeantAsWish === true ||
      ((refused.isUnderstood || isCheap || isTagged) && kind !== undefined)) &&
    !wonders(question) &&
    !asksForOpinion.test(question.text) &&
    personIn(question).age !== 'child'
  );
}

export type Wish = ReturnType<typeof readWish>;

function priceFilter(price: Price): string[] {
  const { lower, upper } = inCurrency(price, 'EUR');
  return [
    ...(lower === undefined ? [] : [`price_euro_affiliates >= ${lower}`]),
    ...(upper === undefined ? [] : [`price_euro_affiliates <= ${upper}`]),
  ];
}

/** The wish as a filter for the search in the catalogue. */
export const filterOf = ({
  kind,
  concern,
  skinType,
  ingredient,
  refused,
  price,
  extras,
  burning,
}: Wish): string[] => [
  ...(kind ? [`sub_group IN ${JSON.stringify(kind.groups)}`] : []),
  ...(concern ? [`${concern} >= 0.7`] : []),
  ...(skinType ? [`${skinType} >= 0.7`] : []),
  ...(ingredient ? [`ingredients_normalized = "${ingredient.name}"`] : []),
  ...(refused.ingredients.length > 0
    ? [`ingredients_normalized NOT IN ${JSON.stringify(refused.ingredients)}`]
    : []),
  ...(price ? priceFilter(price) : []),
  ...extras.map((tag) => `${tag} = false`),
  ...(burning.length > 0 ? [`ingredient_filter NOT IN ${JSON.stringify(burning)}`] : []),
  'tag_eu_banned != true',
];
