import { classesThatBurn } from '@/product-knowledge/ingredients/strongClasses';

import type { SearchIndexes } from '../search/searchIndexes';
import { concernName, concernWords } from './concernWords';
import { topicOf } from './everydayAnswers';
import { alike, ingredientsIn } from './ingredientAnswers';
import { nameIn, personIn, pregnancyLines } from './person';
import { type AssistantLanguage, languageOf } from './questionLanguage';
import { asksFor, type Answerer, type Question } from './reply';
import { withoutMarkup } from './withoutMarkup';

interface Kind {
  /** What people call it. */
  words: string;
  es: string;
  de: string;
}

/** By the word that the search knows it by. */
const kinds: Readonly<Record<string, Kind>> = {
  cleanser: {
    words: 'cleanser*, face wash, wash my face, limpiador*, reinigung*, waschgel*',
    es: 'limpiador',
    de: 'Reinigung',
  },
  toner: { words: 'toner*, tonico*, gesichtswasser', es: 'tónico', de: 'Gesichtswasser' },
  serum: { words: 'serum*, suero*, seren', es: 'sérum', de: 'Serum' },
  'eye cream': {
    words: 'eye cream*, contorno de ojos, crema de ojos, augencreme*',
    es: 'contorno de ojos',
    de: 'Augencreme',
  },
  'sun protection': {
    words: `sunscreen*, sun cream*, spf, sun protection, protector solar, crema solar, proteccion solar,
      sonnencreme*, sonnenschutz*, lsf`,
    es: 'protector solar',
    de: 'Sonnenschutz',
  },
  scrub: { words: 'scrub*', es: 'exfoliante con granos', de: 'Peeling mit Körnern' },
  exfoliator: { words: 'exfoliat*, peel*, exfoliante*', es: 'exfoliante', de: 'Peeling' },
  mask: { words: 'mask, masks, mascarilla*, maske*', es: 'mascarilla', de: 'Maske' },
  'face oil': { words: 'face oil*, aceite facial, gesichtsol*', es: 'aceite facial', de: 'Gesichtsöl' },
  'lip care': {
    words: 'lip balm*, lips, labios, balsamo labial, lippenpflege, lippenbalsam, lippen',
    es: 'bálsamo labial',
    de: 'Lippenpflege',
  },
  'hand cream': { words: 'hand cream*, crema de manos, handcreme*', es: 'crema de manos', de: 'Handcreme' },
  shampoo: { words: 'shampoo*, champu*', es: 'champú', de: 'Shampoo' },
  'night cream': {
    words: 'night cream*, night moisturi*, overnight cream, crema de noche, nachtcreme*, nachtpflege',
    es: 'crema de noche',
    de: 'Nachtcreme',
  },
  'day cream': {
    words:
      'cream*, moisturi*, lotion*, crema*, hidratante*, locion*, creme*, tagescreme*, feuchtigkeitspflege',
    es: 'crema de día',
    de: 'Tagescreme',
  },
};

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
export const isWish = (question: Question) =>
  topicOf(question) === 'search' ||
  ((asksFor(question, wishes) || refusal.test(question.text)) &&
    !asksFor(question, 'how, why, when, como, por que, cuando, wie, warum, wann'));

/** "Toner", "I have acne": what is wanted goes without saying. */
export const isMention = (question: Question) =>
  asksFor(question, 'i have, i ve got, my skin is, get rid, tengo, ich habe, meine haut ist') ||
  (question.text.trim().split(' ').length <= 3 &&
    !asksFor(question, 'what, is, are, do, does, que, es, son, was, ist, sind'));

const keyIn = (question: Question, words: Readonly<Record<string, string>>) =>
  Object.keys(words).find((key) => asksFor(question, words[key]!));

const kindIn = (question: Question) => Object.keys(kinds).find((key) => asksFor(question, kinds[key]!.words));

interface Words {
  with: string;
  without: string;
  for: string;
  and: string;
  products: string;
  pregnancy: string;
  found: (wish: string) => string;
  nothing: (wish: string) => string;
  test: string;
  suggestions: readonly string[];
}

const words: Readonly<Record<AssistantLanguage, Words>> = {
  en: {
    with: 'with',
    without: 'without',
    for: 'for',
    and: ' and ',
    products: 'products',
    pregnancy: 'pregnancy',
    found: (wish) => `People choose these most often (${wish}):`,
    nothing: (wish) => `Our catalog has nothing that fits: ${wish}. Ask for less at once, or try the search.`,
    test: 'Test a new product on your arm before your face meets it.',
    suggestions: ['How do I test a new product?', 'How do I begin a routine?'],
  },
  es: {
    with: 'con',
    without: 'sin',
    for: 'para',
    and: ' y ',
    products: 'productos',
    pregnancy: 'el embarazo',
    found: (wish) => `Esto es lo que más se elige (${wish}):`,
    nothing: (wish) =>
      `En el catálogo no hay nada que encaje: ${wish}. Pide menos cosas a la vez o prueba el buscador.`,
    test: 'Prueba un producto nuevo en el brazo antes que en la cara.',
    suggestions: ['¿Cómo pruebo un producto nuevo?', '¿Cómo empiezo una rutina?'],
  },
  de: {
    with: 'mit',
    without: 'ohne',
    for: 'für',
    and: ' und ',
    products: 'Produkte',
    pregnancy: 'die Schwangerschaft',
    found: (wish) => `Das wird am häufigsten gewählt (${wish}):`,
    nothing: (wish) =>
      `Im Katalog gibt es nichts, das passt: ${wish}. Wünsch dir weniger auf einmal, oder versuch die Suche.`,
    test: 'Teste ein neues Produkt am Arm, bevor es ins Gesicht kommt.',
    suggestions: ['Wie teste ich ein neues Produkt?', 'Wie beginne ich eine Routine?'],
  },
};

/** "Which cream helps against redness?": products of the catalogue, or the honest answer that there is none. */
export function createSearchAnswers(
  search: SearchIndexes,
  isMeant: (question: Question) => boolean,
): Answerer {
  return (question) => {
    const kind = kindIn(question);
    const concern = keyIn(question, concernWords);
    if (!isMeant(question) || (!kind && !concern)) return undefined;

    const language = languageOf(question.text);
    const say = words[language];
    const [refused = ''] = refusal.exec(question.text) ?? [];
    const unwanted = ingredientsIn(`${refused} `, language);
    const excluded = unwanted.flatMap(alike);
    const [ingredient] = ingredientsIn(question.text.replace(refused, ' '), language);
    // The guide says whose it is to choose one.
    if (ingredient?.facts.isMedicine) return undefined;
    const { isPregnant } = personIn(question);
    const chosen = Object.keys(choices).filter((tag) => asksFor(question, choices[tag]!));
    const extras = [...chosen, ...(isPregnant ? ['tag_pregnant'] : [])];
    if (isPregnant && (ingredient?.facts.pregnant ?? 0) >= 2) {
      return { response: pregnancyLines([ingredient!], language).join('') };
    }
    const skinType = keyIn(question, skinTypes) ?? question.skinType;
    const burning = classesThatBurn([...question.concerns, ...(concern ? [concern] : [])]);
    const { hits } = search['product-filter'].search({
      text: kind ?? '',
      filter: [
        ...(concern ? [`${concern} >= 0.7`] : []),
        ...(skinType ? [`${skinType} >= 0.7`] : []),
        ...(ingredient ? [`ingredients_normalized = "${ingredient.name}"`] : []),
        ...(excluded.length > 0 ? [`ingredients_normalized NOT IN ${JSON.stringify(excluded)}`] : []),
        ...extras.map((tag) => `${tag} = false`),
        ...(burning.length > 0 ? [`ingredient_filter NOT IN ${JSON.stringify(burning)}`] : []),
        'tag_eu_banned != true',
      ],
      sort: ['number_of_reviews:desc'],
      offset: 0,
      limit: 3,
      fields: ['brand', 'name'],
    });
    const purposes = [
      skinType && concernName(skinType, language),
      concern && concernName(concern, language),
      isPregnant && say.pregnancy,
    ].filter(Boolean);
    const kindName = kind ? (language === 'en' ? kind : kinds[kind]![language]) : say.products;
    const tags = chosen.map((tag) => concernName(tag, language));
    const wish = [
      ...(language === 'en' ? [...tags, kindName] : [kindName, ...tags]),
      ingredient && `${say.with} ${nameIn(language, ingredient.name)}`,
      unwanted.length > 0 &&
        `${say.without} ${unwanted.map(({ name }) => nameIn(language, name)).join(say.and)}`,
      purposes.length > 0 && `${say.for} ${purposes.join(say.and)}`,
    ]
      .filter(Boolean)
      .join(' ');
    // "Does hyaluronic acid help against wrinkles?" is for the guide.
    if (hits.length === 0 && ingredient && !kind) return undefined;
    if (hits.length === 0) return { response: say.nothing(wish), suggestions: say.suggestions };
    return {
      response: [
        say.found(wish),
        ...hits.map(({ brand, name }) => `- **${withoutMarkup(brand)}** ${withoutMarkup(name)}`),
        say.test,
      ].join('\n'),
      ...(language === 'en' && {
        thinking:
          'We searched our catalog with your words and your profile; the most reviewed products come first.',
      }),
      suggestions: say.suggestions,
      filters: {
        searchTerm: kind ?? '',
        ...(concern && { [concern]: true }),
        ...(skinType && { skinType: [skinType] }),
        ...(ingredient && { include_ingredients: [ingredient.name] }),
        ...(excluded.length > 0 && { exclude_ingredients: excluded }),
        ...(extras.length > 0 && { extras }),
        ...(burning.length > 0 && { exclude_ingredient_filter: burning }),
      },
    };
  };
}
