import { type Ingredient, ingredientTable } from '../catalogue/ingredients/ingredientTable';
import { adviceOn, alike, ingredientsIn } from './ingredientAnswers';
import { personIn, pregnancyLines } from './person';
import { asksFor, type Question, type Reply } from './reply';
import { concernName } from './concernWords';
import { withoutMarkup } from './withoutMarkup';

/** By the product's main group. */
const steps: Readonly<Record<string, string>> = {
  cleanser:
    'Massage it into damp skin for half a minute, in the evening and if you like in the morning, and rinse.',
  toner: 'Pat it onto clean skin, before everything that is thicker.',
  actives: 'Spread a few drops on clean, dry skin, before your cream.',
  exfoliator: 'Use it on clean skin once or twice a week, and never together with other acids.',
  mask: 'Leave it on clean skin for ten to fifteen minutes, once or twice a week.',
  moisturizer:
    'Smooth it over face and neck as the last step in the evening, and before sunscreen in the morning.',
  suncare: 'Apply two finger lengths as the last step of the morning, and again every two hours in the sun.',
  oil: 'Warm two or three drops between your hands and press them onto your cream.',
};

const listOf = (value: unknown): unknown[] => (Array.isArray(value) ? value : []);

/** What a product holds that somebody pregnant has to be told of. */
export const warnedOf = (product: Question['product']): Ingredient[] =>
  knownIn(product).filter(({ facts }) => (facts.pregnant ?? 0) >= 2);

export const activesOf = (product: Question['product']): Ingredient[] =>
  knownIn(product).filter(({ facts }) => facts.active);

const knownIn = (product: Question['product']): Ingredient[] =>
  listOf(product?.ingredients_normalized).flatMap(
    (ingredient) => ingredientTable.get(String(ingredient)) ?? [],
  );

const nameOf = (product: NonNullable<Question['product']>) =>
  withoutMarkup([product.brand, product.name].filter(Boolean).join(' ')) || 'this product';

/** "Does it contain alcohol?" asks about the product at hand, not what alcohol is. */
export function answerWhatItHolds(question: Question): Reply | undefined {
  const { product } = question;
  const listed = listOf(product?.ingredients_normalized).map(String);
  const asked = ingredientsIn(question.text);
  if (!product || listed.length === 0 || asked.length === 0) return undefined;
  if (!asksFor(question, 'contain*, does it have, inside, in it, free')) return undefined;
  const wanted = asked.flatMap(alike);
  const held = listed.filter((ingredient) => wanted.includes(ingredient));
  const names = asked.map(({ name }) => name).join(' or ');
  return {
    response:
      held.length > 0
        ? [`**${nameOf(product)}** contains:`, ...held.map((ingredient) => `- ${ingredient}`)].join('\n')
        : `The ingredient list of **${nameOf(product)}** names no ${names}.`,
    thinking: "The answer goes through the product's ingredient list.",
    suggestions: [`What does ${asked[0]!.name} do?`, 'How do I use it?'],
  };
}

/** Questions about the product that the chat was opened for. */
export function answerAboutProduct(question: Question): Reply | undefined {
  const reply = answerForAdults(question);
  const warned = personIn(question).isPregnant ? warnedOf(question.product) : [];
  return reply && { ...reply, response: [...pregnancyLines(warned, 'en'), reply.response].join('\n') };
}

function answerForAdults(question: Question): Reply | undefined {
  const { product } = question;
  if (!product) return undefined;
  const name = nameOf(product);
  const actives = activesOf(product);

  if (asksFor(question, 'ingredient*, inside, in it, contain*, made of')) return aboutActives(name, actives);
  if (asksFor(question, 'suit*, good for, right for, for me, help*, my skin'))
    return aboutMatch(name, question);
  if (!asksFor(question, 'use, apply, often, when, how') || asksFor(question, 'cost*, price'))
    return undefined;
  const advice = [...new Set(actives.flatMap(adviceOn))].slice(0, 4);
  return {
    response: [
      `**${name}**`,
      steps[String(product.super_group)] ??
        'Follow what the pack says: its kind of product has no guide here.',
      ...advice,
    ].join('\n'),
    thinking: "The product's group decides the step, its active ingredients how often.",
    suggestions: ['Does it suit my skin?', 'What is inside?'],
  };
}

function aboutActives(name: string, actives: readonly Ingredient[]): Reply {
  const lines = actives.slice(0, 4).map((ingredient) => `- **${ingredient.name}** ${ingredient.facts.about}`);
  return {
    response: lines.length
      ? [`What works in **${name}**:`, ...lines].join('\n')
      : `**${name}** has no active ingredient that the guide knows. It cares for skin, and no more.`,
    thinking: "The answer goes through the product's ingredient list.",
    suggestions: [
      'How do I use it?',
      ...actives.slice(0, 1).map((ingredient) => `What does ${ingredient.name} do?`),
    ],
  };
}

/** Scores run from 0 to 1. */
const [good, poor] = [0.7, 0.4];

function aboutMatch(name: string, { product, skinType, concerns }: Question): Reply {
  const scored = [skinType, ...concerns].flatMap((key) => {
    const score = product?.[key];
    return typeof score === 'number'
      ? [{ name: key === skinType ? `${key} skin` : concernName(key), score }]
      : [];
  });
  const lines = scored.map(({ name, score }) => {
    if (score >= good) return `+ Good for ${name}`;
    return score >= poor ? `- Neither good nor bad for ${name}` : `~ Not for ${name}`;
  });
  return {
    response: lines.length
      ? [`**${name}** and your profile:`, ...lines].join('\n')
      : "I can't tell: your profile has no skin type yet, or the product has no scores.",
    thinking: "The product's scores, for the skin type and concerns of your profile.",
    suggestions: ['How do I use it?', 'What is inside?'],
  };
}
