import { priceRangeOf } from '@/product-search/filters/priceRange';

import { ingredientTable } from '../catalogue/ingredients/ingredientTable';
import type { SearchIndexes } from '../search/searchIndexes';
import { appTexts } from './appTexts';
import { alike, nameIn } from './ingredientNames';
import { pregnancyLines } from './pregnancyLines';
import { cheap, inCurrency, priceText } from './priceIn';
import type { AssistantLanguage } from './understanding/questionLanguage';
import { filterOf, isWish, readWish, type Wish, withAnyCream } from './readWish';
import { type Answerer, asksFor } from './reply';

interface Words {
  with: string;
  without: string;
  and: string;
  products: string;
  pregnancy: string;
  /** Introduces the products without naming them: the app shows them as cards, which it chooses by the profile. */
  found: (wish: string) => string;
  nothing: (wish: string) => string;
  /** The answer to "a cheap cream": the search can only keep to a limit. */
  noLimit: string;
  /** A warning that something unwanted, such as nickel, isn't known by any ingredient's name. */
  readPack: string;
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
    noLimit: 'Prices don’t count here yet. Name a limit, such as “under 15 euros”.',
    readPack: '~ I can’t tell which of them are free of all that you name: please read the pack.',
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
    noLimit: 'Aquí aún no cuenta el precio. Di un límite, como «menos de 15 euros».',
    readPack: '~ No sé cuáles están libres de todo lo que nombras: míralo en el envase.',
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
    noLimit: 'Der Preis zählt hier noch nicht. Nenn eine Grenze, etwa „unter 15 Euro“.',
    readPack:
      '~ Welche davon frei von allem sind, was du nennst, weiß ich nicht: Schau bitte auf die Packung.',
    test: 'Teste ein neues Produkt am Arm, bevor es ins Gesicht kommt.',
    suggestions: ['Wie teste ich ein neues Produkt?', 'Wie beginne ich eine Routine?'],
  },
};

/** Describes a wish: "Cream with Retinol (oily skin, redness)" */
function nameOf(wish: Wish, language: AssistantLanguage): string {
  const { kind, ingredient, refused, price, tags, skinType, concern, isPregnant } = wish;
  const say = words[language];
  const unwanted = refused.namesIn(language);
  const [first = '', ...rest] = [
    kind?.[language] ?? say.products,
    ingredient && `${say.with} ${nameIn(language, ingredient.name)}`,
    unwanted.length > 0 && `${say.without} ${unwanted.join(say.and)}`,
  ]
    .filter(Boolean)
    .join(' ');
  const details = [...tags, skinType, concern].flatMap((key) => (key ? String(appTexts[language][key]) : []));
  if (price) details.push(priceText(price, language));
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
    const { concern, ingredient, isPregnant } = asked;
    if (!isWish(question) || (!asked.kind && !concern)) return undefined;
    // No medicine is searched for: the ingredient guide answers that doctors choose them.
    if (ingredient?.facts.isMedicine) return undefined;
    const { language } = question;
    if (ingredient && isPregnant && (ingredient.facts.pregnant ?? 0) >= 2) {
      return { response: pregnancyLines([ingredient], language).join('') };
    }
    const personal = { ...asked, skinType: asked.skinType ?? question.skinType };
    // Labels say "Sodium Hyaluronate" where people say hyaluronic acid.
    const relatives = ingredient ? alike(ingredient).map((name) => ingredientTable.get(name)) : [];
    // Without products for the profile's skin type, the search ignores it: a shampoo, for example, is made for none.
    const wish = [
      personal,
      asked,
      ...relatives.map((one) => ({ ...asked, ingredient: one })),
      withAnyCream(asked),
    ].find(hasProducts);
    const say = words[language];
    if (!wish) {
      // "Does hyaluronic acid help against wrinkles?" is answered by the ingredient guide.
      if (ingredient && !asked.kind) return undefined;
      return { response: say.nothing(nameOf(asked, language)), suggestions: say.suggestions };
    }
    const { kind, skinType, refused, price, extras, burning } = wish;
    return {
      response: [
        say.found(nameOf(wish, language)),
        refused.isUnknown && say.readPack,
        !price && asksFor(question, cheap) && say.noLimit,
        say.test,
      ]
        .filter(Boolean)
        .join('\n'),
      suggestions: say.suggestions,
      filters: {
        ...(kind && { sub_group: kind.groups }),
        ...(concern && { [concern]: true }),
        // An empty list keeps the app from searching by the profile's skin type.
        skinType: skinType ? [skinType] : [],
        ...(ingredient && { include_ingredients: [ingredient.name] }),
        ...(refused.ingredients.length > 0 && { exclude_ingredients: refused.ingredients }),
        ...(price && { price: priceRangeOf(inCurrency(price, question.currency)) }),
        ...(extras.length > 0 && { extras }),
        ...(burning.length > 0 && { exclude_ingredient_filter: burning }),
      },
    };
  };
}
