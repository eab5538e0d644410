import { classesThatBurn } from '@/product-knowledge/ingredients/strongClasses';

import { ingredientTable } from '../catalogue/ingredients/ingredientTable';
import type { SearchIndexes } from '../search/searchIndexes';
import { appTexts } from './appTexts';
import { concernWords } from './concernWords';
import { alike, ingredientsIn, nameIn } from './ingredientNames';
import { personIn } from './understanding/person';
import { pregnancyLines } from './pregnancyLines';
import type { AssistantLanguage } from './understanding/questionLanguage';
import { asksFor, type Answerer, type Question } from './reply';
import { topicOf } from './understanding/subjects';

interface Kind {
  en: string;
  es: string;
  de: string;
  /** The catalogue's product groups. */
  groups: readonly string[];
  /** What people say. */
  words: string;
}

const allCreams =
  'day cream, night cream, moisturizing gel, moisturizing lotion, day cream spf, face balm and butter';

/** The first that fits is meant: a hand cream is a cream too. */
const kinds: readonly Kind[] = `
eye cream | contorno de ojos | Augencreme | eye cream | eye cream*, contorno de ojos, crema de ojos, augencreme*, augenpflege
sunscreen | protector solar | Sonnencreme | sun protection | sunscreen*, sun cream*, suncream*, sunblock, spf, sun protection, protector solar, protector*, crema solar, crema del sol, proteccion solar, sonnencreme*, sonnenschutz*, lsf
hand soap | jabón de manos | Handseife | hand soap | hand soap*, hand wash, jabon de manos, handseife*
hand cream | crema de manos | Handcreme | hand cream | hand cream*, my hands, crema de manos, las manos, handcreme*, hande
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
  oily: 'oily, greasy, grasa, fettig*, olig*',
  dry: 'dry, seca, trocken*',
  normal: 'normal, normale',
  combination: 'combination, mixta, mischhaut',
};

const wishes = `recommend*, suggest*, which, best, find, looking for, need, show, buy, want, something for, product*, any good,
  recomiend*, recomend*, que crema, que serum, que limpiador, que protector, cual, mejor, busco, quiero, comprar, algo para, producto*,
  empfiehl*, empfehl*, welche*, beste*, suche, kaufen, etwas gegen, produkt*`;

/** The tags of what many avoid, and how people ask for products without it. */
const choices: Readonly<Record<string, string>> = {
  tag_vegan: 'vegan*',
  tag_parabens: 'paraben free, without parabens, no parabens, sin parabenos, ohne parabene',
  tag_silicone: 'silicone free, without silicone*, no silicone*, sin silicona*, ohne silikon*',
  tag_sls:
    'sulfate free, sulphate free, without sulfates, without sulphates, sls free, without sls, sin sulfatos, ohne sulfate',
};

/** "without alcohol", "alcohol-free" */
const refusal =
  / (?:without|free of|free from|with no|has no|sin|ohne) .*?(?= (?:with|for|con|para|mit|fur) |$)| \S+ free(?= )/;

/** Somebody asks for products. */
const isWish = (question: Question) =>
  topicOf(question) === 'search' ||
  ((asksFor(question, wishes) || refusal.test(question.text)) &&
    !asksFor(question, 'how, why, when, como, por que, cuando, wie, warum, wann'));

const keyIn = (question: Question, words: Readonly<Record<string, string>>) =>
  Object.keys(words).find((key) => asksFor(question, words[key]!));

/** Whoever wants something without saying what is shown creams. */
const kindIn = (question: Question) =>
  kinds.find(({ words }) => asksFor(question, words)) ??
  (topicOf(question) === 'search' && !keyIn(question, concernWords) ? kinds.at(-1) : undefined);

interface Words {
  with: string;
  without: string;
  and: string;
  products: string;
  pregnancy: string;
  /** The products follow as cards, chosen and sorted for the profile: names here would be others. */
  found: (wish: string) => string;
  nothing: (wish: string) => string;
  test: string;
  suggestions: readonly string[];
}

const words: Readonly<Record<AssistantLanguage, Words>> = {
  en: {
    with: 'with',
    without: 'without',
    and: ' and ',
    products: 'products',
    pregnancy: 'pregnancy',
    found: (wish) => `**${wish}:** here is what suits you best.`,
    nothing: (wish) =>
      `**${wish}:** our catalog has nothing that fits. Ask for less at once, or try the search.`,
    test: 'Test a new product on your arm before your face meets it.',
    suggestions: ['How do I test a new product?', 'How do I begin a routine?'],
  },
  es: {
    with: 'con',
    without: 'sin',
    and: ' y ',
    products: 'productos',
    pregnancy: 'embarazo',
    found: (wish) => `**${wish}:** esto es lo que mejor te va.`,
    nothing: (wish) =>
      `**${wish}:** en el catálogo no hay nada que encaje. Pide menos cosas a la vez o prueba el buscador.`,
    test: 'Prueba un producto nuevo en el brazo antes que en la cara.',
    suggestions: ['¿Cómo pruebo un producto nuevo?', '¿Cómo empiezo una rutina?'],
  },
  de: {
    with: 'mit',
    without: 'ohne',
    and: ' und ',
    products: 'Produkte',
    pregnancy: 'Schwangerschaft',
    found: (wish) => `**${wish}:** Das passt am besten zu dir.`,
    nothing: (wish) =>
      `**${wish}:** Im Katalog gibt es nichts, das passt. Wünsch dir weniger auf einmal, oder versuch die Suche.`,
    test: 'Teste ein neues Produkt am Arm, bevor es ins Gesicht kommt.',
    suggestions: ['Wie teste ich ein neues Produkt?', 'Wie beginne ich eine Routine?'],
  },
};

/** What somebody wants, read from the question and the profile. */
function readWish(question: Question) {
  const { text, concerns } = question;
  const concern = keyIn(question, concernWords);
  const [refused = ''] = refusal.exec(text) ?? [];
  const unwanted = ingredientsIn(`${refused} `);
  const { isPregnant } = personIn(question);
  const tags = Object.keys(choices).filter((tag) => asksFor(question, choices[tag]!));
  return {
    kind: kindIn(question),
    concern,
    /** As the question says it; the profile's is left to whoever searches. */
    skinType: keyIn(question, skinTypes),
    ingredient: ingredientsIn(text.replace(refused, ' ')).at(0),
    unwanted,
    isPregnant,
    tags,
    /** The same for the search. */
    excluded: unwanted.flatMap(alike),
    extras: [...tags, ...(isPregnant ? ['tag_pregnant'] : [])],
    burning: classesThatBurn([...concerns, ...(concern ? [concern] : [])]),
  };
}

type Wish = ReturnType<typeof readWish>;

const filterOf = ({ kind, concern, skinType, ingredient, excluded, extras, burning }: Wish): string[] => [
  ...(kind ? [`sub_group IN ${JSON.stringify(kind.groups)}`] : []),
  ...(concern ? [`${concern} >= 0.7`] : []),
  ...(skinType ? [`${skinType} >= 0.7`] : []),
  ...(ingredient ? [`ingredients_normalized = "${ingredient.name}"`] : []),
  ...(excluded.length > 0 ? [`ingredients_normalized NOT IN ${JSON.stringify(excluded)}`] : []),
  ...extras.map((tag) => `${tag} = false`),
  ...(burning.length > 0 ? [`ingredient_filter NOT IN ${JSON.stringify(burning)}`] : []),
  'tag_eu_banned != true',
];

/** "Cream with Retinol (oily skin, redness)" */
function nameOf(wish: Wish, language: AssistantLanguage): string {
  const { kind, ingredient, unwanted, tags, skinType, concern, isPregnant } = wish;
  const say = words[language];
  const [first = '', ...rest] = [
    kind?.[language] ?? say.products,
    ingredient && `${say.with} ${nameIn(language, ingredient.name)}`,
    unwanted.length > 0 &&
      `${say.without} ${unwanted.map(({ name }) => nameIn(language, name)).join(say.and)}`,
  ]
    .filter(Boolean)
    .join(' ');
  const details = [...tags, skinType, concern].flatMap((key) => (key ? String(appTexts[language][key]) : []));
  if (isPregnant) details.push(say.pregnancy);
  return `${first.toUpperCase()}${rest.join('')}${details.length > 0 ? ` (${details.join(', ')})` : ''}`;
}

/** "Which cream helps against redness?": products of the catalogue, or the honest answer that there is none. */
export function createSearchAnswers(search: SearchIndexes): Answerer {
  const hasProducts = (wish: Wish) => {
    const one = { text: '', filter: filterOf(wish), sort: [], offset: 0, limit: 1, fields: ['id'] };
    return search['product-filter'].search(one).hits.length > 0;
  };
  return (question) => {
    const asked = readWish(question);
    const { kind, concern, ingredient, isPregnant } = asked;
    if (!isWish(question) || (!kind && !concern)) return undefined;
    // The guide says whose it is to choose one.
    if (ingredient?.facts.isMedicine) return undefined;
    const { language } = question;
    if (ingredient && isPregnant && (ingredient.facts.pregnant ?? 0) >= 2) {
      return { response: pregnancyLines([ingredient], language).join('') };
    }
    const personal = { ...asked, skinType: asked.skinType ?? question.skinType };
    // Labels say "Sodium Hyaluronate" where people say hyaluronic acid.
    const relatives = ingredient ? alike(ingredient).map((name) => ingredientTable.get(name)) : [];
    // A rich night cream is made for no oily skin, and a shampoo for no skin at all.
    const wish = [personal, asked, ...relatives.map((one) => ({ ...asked, ingredient: one }))].find(
      hasProducts,
    );
    const say = words[language];
    if (!wish) {
      // "Does hyaluronic acid help against wrinkles?" is for the guide.
      if (ingredient && !kind) return undefined;
      return { response: say.nothing(nameOf(asked, language)), suggestions: say.suggestions };
    }
    const { skinType, excluded, extras, burning } = wish;
    return {
      response: [say.found(nameOf(wish, language)), say.test].join('\n'),
      suggestions: say.suggestions,
      filters: {
        ...(kind && { sub_group: kind.groups }),
        ...(concern && { [concern]: true }),
        // Without it the app takes the profile's.
        skinType: skinType ? [skinType] : [],
        ...(ingredient && { include_ingredients: [ingredient.name] }),
        ...(excluded.length > 0 && { exclude_ingredients: excluded }),
        ...(extras.length > 0 && { extras }),
        ...(burning.length > 0 && { exclude_ingredient_filter: burning }),
      },
    };
  };
}
