import { type Ingredient, ingredientTable } from '../catalogue/ingredients/ingredientTable';
import { appTexts } from './appTexts';
import { aboutIngredient, adviceOn } from './ingredientAnswers';
import { alike, ingredientsIn, nameIn } from './ingredientNames';
import { personIn } from './understanding/person';
import { pregnancyLines } from './pregnancyLines';
import type { AssistantLanguage } from './understanding/questionLanguage';
import { asksFor, type Question, type Reply } from './reply';
import { topicOf } from './understanding/subjects';
import { withoutMarkup } from './withoutMarkup';

type Product = NonNullable<Question['product']>;

/** How to use a product, by its main group. */
const steps: Readonly<Record<AssistantLanguage, Readonly<Record<string, string>>>> = {
  en: {
    cleanser:
      'Massage it into damp skin for half a minute, in the evening and if you like in the morning, and rinse.',
    toner: 'Pat it onto clean skin, before everything that is thicker.',
    actives: 'Spread a few drops on clean, dry skin, before your cream.',
    exfoliator: 'Use it on clean skin once or twice a week, and never together with other acids.',
    mask: 'Leave it on clean skin for ten to fifteen minutes, once or twice a week.',
    moisturizer:
      'Smooth it over face and neck as the last step in the evening, and before sunscreen in the morning.',
    suncare:
      'Apply two finger lengths as the last step of the morning, and again every two hours in the sun.',
    oil: 'Warm two or three drops between your hands and press them onto your cream.',
  },
  es: {
    cleanser:
      'Masajéalo medio minuto sobre la piel húmeda, por la noche y, si quieres, por la mañana, y aclara.',
    toner: 'Aplícalo a toquecitos sobre la piel limpia, antes de todo lo que sea más espeso.',
    actives: 'Extiende unas gotas sobre la piel limpia y seca, antes de la crema.',
    exfoliator: 'Úsalo sobre la piel limpia una o dos veces por semana, y nunca junto con otros ácidos.',
    mask: 'Déjala sobre la piel limpia de diez a quince minutos, una o dos veces por semana.',
    moisturizer:
      'Extiéndela por la cara y el cuello como último paso de la noche y antes del protector solar por la mañana.',
    suncare:
      'Ponte dos dedos enteros como último paso de la mañana, y repite cada dos horas si estás al sol.',
    oil: 'Calienta dos o tres gotas entre las manos y presiónalas sobre la crema.',
  },
  de: {
    cleanser:
      'Massier es eine halbe Minute in feuchte Haut ein, abends und, wenn du magst, morgens, und spül es ab.',
    toner: 'Tupf es auf saubere Haut, vor allem, was dicker ist.',
    actives: 'Verteil ein paar Tropfen auf sauberer, trockener Haut, vor der Creme.',
    exfoliator: 'Nimm es ein- oder zweimal pro Woche auf sauberer Haut, und nie zusammen mit anderen Säuren.',
    mask: 'Lass sie zehn bis fünfzehn Minuten auf sauberer Haut, ein- oder zweimal pro Woche.',
    moisturizer:
      'Verteil sie auf Gesicht und Hals, abends als letzten Schritt und morgens vor der Sonnencreme.',
    suncare:
      'Trag zwei Fingerlängen als letzten Schritt am Morgen auf, und in der Sonne alle zwei Stunden wieder.',
    oil: 'Wärm zwei, drei Tropfen zwischen den Händen an, und drück sie auf deine Creme.',
  },
};

interface Words {
  whichProduct: string;
  thisProduct: string;
  or: string;
  contains: string;
  lacks: (name: string, ingredients: string) => string;
  askPack: string;
  works: (name: string) => string;
  worksNot: (name: string) => string;
  match: (name: string) => string;
  good: string;
  neither: string;
  poor: string;
  unknown: string;
  use: string;
  suits: string;
  inside: string;
}

const words: Readonly<Record<AssistantLanguage, Words>> = {
  en: {
    whichProduct:
      '**Open the product’s page:** it says how well it suits you, what is inside and how to use it. You find it by its name, or by its barcode with the camera.',
    thisProduct: 'This product',
    or: ' or ',
    contains: 'contains:',
    lacks: (name, ingredients) => `The ingredient list of **${name}** names no ${ingredients}.`,
    askPack: 'Follow what the pack says: its kind of product has no guide here.',
    works: (name) => `What works in **${name}**:`,
    worksNot: (name) =>
      `**${name}** has no active ingredient that the guide knows. It cares for skin, and no more.`,
    match: (name) => `**${name}** and your profile:`,
    good: 'Good for',
    neither: 'Neither good nor bad for',
    poor: 'Not for',
    unknown: "I can't tell: your profile has no skin type yet, or the product has no scores.",
    use: 'How do I use it?',
    suits: 'Does it suit my skin?',
    inside: 'What is inside?',
  },
  es: {
    whichProduct:
      '**Abre la página del producto:** dice cuánto te encaja, qué lleva y cómo se usa. Lo encuentras por su nombre o, con la cámara, por el código de barras.',
    thisProduct: 'Este producto',
    or: ' ni ',
    contains: 'contiene:',
    lacks: (name, ingredients) => `En la lista de ingredientes de **${name}** no hay ${ingredients}.`,
    askPack: 'Sigue lo que dice el envase: para este tipo de producto no hay guía.',
    works: (name) => `Lo que actúa en **${name}**:`,
    worksNot: (name) => `**${name}** no lleva ningún activo que la guía conozca. Cuida la piel, y nada más.`,
    match: (name) => `**${name}** y tu perfil:`,
    good: 'Va bien para:',
    neither: 'Ni bien ni mal para:',
    poor: 'No es para:',
    unknown: 'No lo sé: a tu perfil le falta el tipo de piel, o el producto no tiene puntuación.',
    use: '¿Cómo se usa?',
    suits: '¿Le va bien a mi piel?',
    inside: '¿Qué lleva?',
  },
  de: {
    whichProduct:
      '**Öffne die Seite des Produkts:** Dort steht, wie gut es zu dir passt, was drin ist und wie man es benutzt. Du findest es über den Namen oder mit der Kamera über den Strichcode.',
    thisProduct: 'Dieses Produkt',
    or: ' oder ',
    contains: 'enthält:',
    lacks: (name, ingredients) => `Auf der Inhaltsliste von **${name}** steht kein ${ingredients}.`,
    askPack: 'Halt dich an die Packung: Für diese Art Produkt gibt es hier keine Anleitung.',
    works: (name) => `Was in **${name}** wirkt:`,
    worksNot: (name) =>
      `**${name}** hat keinen Wirkstoff, den der Ratgeber kennt. Es pflegt, und mehr nicht.`,
    match: (name) => `**${name}** und dein Profil:`,
    good: 'Gut für:',
    neither: 'Weder gut noch schlecht für:',
    poor: 'Nicht für:',
    unknown: 'Das weiß ich nicht: Deinem Profil fehlt der Hauttyp, oder das Produkt hat keine Bewertung.',
    use: 'Wie benutze ich es?',
    suits: 'Passt es zu meiner Haut?',
    inside: 'Was ist drin?',
  },
};

const listOf = (value: unknown): unknown[] => (Array.isArray(value) ? value : []);

const knownIn = (product: Question['product']): Ingredient[] =>
  [...new Set(listOf(product?.ingredients_normalized))].flatMap(
    (ingredient) => ingredientTable.get(String(ingredient)) ?? [],
  );

/** What a product holds that somebody pregnant has to be told of. */
export const warnedOf = (product: Question['product']): Ingredient[] =>
  knownIn(product).filter(({ facts }) => (facts.pregnant ?? 0) >= 2);

export const activesOf = (product: Question['product']): Ingredient[] =>
  knownIn(product).filter(({ facts }) => facts.active);

const nameOf = (product: Product, language: AssistantLanguage) =>
  withoutMarkup([product.brand, product.name].filter(Boolean).join(' ')) || words[language].thisProduct;

const holding = `contain*, does it have, inside, in it, free, without,
  contiene, lleva, tiene, sin, enthalt*, ist da, drin, frei, ohne`;

/** "Does it contain alcohol?" asks about the product at hand, not what alcohol is. */
export function answerWhatItHolds(question: Question): Reply | undefined {
  const { product, language } = question;
  const listed = listOf(product?.ingredients_normalized).map(String);
  const asked = ingredientsIn(question.text);
  if (asked.length === 0 || !asksFor(question, holding)) return undefined;
  const say = words[language];
  if (!product) return topicOf(question) === 'product-inside' ? { response: say.whichProduct } : undefined;
  if (listed.length === 0) return undefined;
  const name = nameOf(product, language);
  const wanted = asked.flatMap(alike);
  const held = listed.filter((ingredient) => wanted.includes(ingredient));
  return {
    response:
      held.length > 0
        ? [
            `**${name}** ${say.contains}`,
            ...held.map((ingredient) => `- ${nameIn(language, ingredient)}`),
          ].join('\n')
        : say.lacks(name, asked.map((ingredient) => nameIn(language, ingredient.name)).join(say.or)),
    suggestions: [say.use, say.suits],
  };
}

/** Questions about the product that the chat was opened for. */
export function answerAboutProduct(question: Question): Reply | undefined {
  const { product, language } = question;
  const answer = answers[topicOf(question) ?? ''];
  if (!answer) return undefined;
  if (!product) return { response: words[language].whichProduct };
  const reply = answer(product, question);
  const warned = personIn(question).isPregnant ? warnedOf(product) : [];
  return { ...reply, response: [...pregnancyLines(warned, language), reply.response].join('\n') };
}

/** Answers about a product, by the topics of `questions/everyday.txt`. */
const answers: Readonly<Record<string, (product: Product, question: Question) => Reply>> = {
  'product-use': aboutUse,
  'product-match': aboutMatch,
  'product-inside': aboutActives,
};

function aboutUse(product: Product, { language }: Question): Reply {
  const say = words[language];
  const advice = [
    ...new Set(activesOf(product).flatMap((ingredient) => adviceOn(ingredient, language))),
  ].slice(0, 4);
  return {
    response: [
      `**${nameOf(product, language)}**`,
      steps[language][String(product.super_group)] ?? say.askPack,
      ...advice,
    ].join('\n'),
    suggestions: [say.suits, say.inside],
  };
}

function aboutActives(product: Product, { language }: Question): Reply {
  const say = words[language];
  const name = nameOf(product, language);
  const lines = activesOf(product)
    .slice(0, 4)
    .map((ingredient) => `- ${aboutIngredient(ingredient, language)}`);
  return {
    response: lines.length > 0 ? [say.works(name), ...lines].join('\n') : say.worksNot(name),
    suggestions: [say.use, say.suits],
  };
}

/** From which score on a product is good for a skin type or concern, and below which it is poor. Scores end at 1. */
const [good, poor] = [0.7, 0.4];

function aboutMatch(product: Product, { skinType, concerns, language }: Question): Reply {
  const say = words[language];
  const lines = [skinType, ...concerns].flatMap((key) => {
    const score = product[key];
    if (typeof score !== 'number') return [];
    const name = String(appTexts[language][key]);
    if (score >= good) return `+ ${say.good} ${name}`;
    return score >= poor ? `- ${say.neither} ${name}` : `~ ${say.poor} ${name}`;
  });
  return {
    response: lines.length > 0 ? [say.match(nameOf(product, language)), ...lines].join('\n') : say.unknown,
    suggestions: [say.use, say.inside],
  };
}
