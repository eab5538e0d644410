import { classesThatBurn } from '@/product-knowledge/strongClasses';

import type { SearchIndexes } from '../search/searchIndexes';
import { concernName, concernWords } from './concernWords';
import { alike, ingredientsIn } from './ingredientAnswers';
import { personIn, pregnancyLines } from './person';
import { asksFor, type Answerer, type Question } from './reply';

/** What people call a kind of product, and the word that the search knows it by. */
const kinds: Readonly<Record<string, string>> = {
  cleanser: 'cleanser*, face wash, wash my face',
  toner: 'toner*',
  serum: 'serum*',
  'eye cream': 'eye cream*',
  'sun protection': 'sunscreen*, sun cream*, spf, sun protection',
  scrub: 'scrub*',
  exfoliator: 'exfoliat*, peel*',
  mask: 'mask, masks',
  'face oil': 'face oil*',
  'lip care': 'lip balm*, lips',
  'hand cream': 'hand cream*',
  shampoo: 'shampoo*',
  'day cream': 'cream*, moisturi*, lotion*',
};

const skinTypes = ['oily', 'dry', 'normal', 'combination'];

const wishes =
  'recommend*, suggest*, which, best, find, looking for, need, show, buy, want, something for, product*';

/** The tags of what many avoid, and how people ask for products without it. */
const choices: Readonly<Record<string, string>> = {
  tag_vegan: 'vegan',
  tag_parabens: 'paraben free, without parabens, no parabens',
  tag_silicone: 'silicone free, without silicone*, no silicone*',
  tag_sls: 'sulfate free, sulphate free, without sulfates, without sulphates, sls free, without sls',
};

/** "without alcohol", "alcohol-free" */
const refusal = / (?:without|free of|free from|with no|has no) .*?(?= (?:with|for) |$)| \S+ free(?= )/;

/** Somebody asks for products. */
export const isWish = (question: Question) =>
  (asksFor(question, wishes) || refusal.test(question.text)) && !asksFor(question, 'how, why, when');

/** "Toner", "I have acne": what is wanted goes without saying. */
export const isMention = (question: Question) =>
  asksFor(question, 'i have, i ve got, my skin is, get rid') ||
  (question.text.trim().split(' ').length <= 3 && !asksFor(question, 'what, is, are, do, does'));

const keyIn = (question: Question, words: Readonly<Record<string, string>>) =>
  Object.keys(words).find((key) => asksFor(question, words[key]!));

/** "Which cream helps against redness?": products of the catalogue, or the honest answer that there is none. */
export function createSearchAnswers(
  search: SearchIndexes,
  isMeant: (question: Question) => boolean,
): Answerer {
  return (question) => {
    const kind = keyIn(question, kinds);
    const concern = keyIn(question, concernWords);
    if (!isMeant(question) || (!kind && !concern)) return undefined;

    const [refused = ''] = refusal.exec(question.text) ?? [];
    const unwanted = ingredientsIn(`${refused} `);
    const excluded = unwanted.flatMap(alike);
    const [ingredient] = ingredientsIn(question.text.replace(refused, ' '));
    // The guide says whose it is to choose one.
    if (ingredient?.facts.isMedicine) return undefined;
    const { isPregnant } = personIn(question);
    const chosen = Object.keys(choices).filter((tag) => asksFor(question, choices[tag]!));
    const extras = [...chosen, ...(isPregnant ? ['tag_pregnant'] : [])];
    if (isPregnant && (ingredient?.facts.pregnant ?? 0) >= 2) {
      return { response: pregnancyLines([ingredient!], 'en').join('') };
    }
    const skinType = skinTypes.find((type) => asksFor(question, type)) ?? question.skinType;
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
      skinType && `${skinType} skin`,
      concern && concernName(concern),
      isPregnant && 'pregnancy',
    ].filter(Boolean);
    const wish = [
      ...chosen.map(concernName),
      kind ?? 'products',
      ingredient && `with ${ingredient.name}`,
      unwanted.length > 0 && `without ${unwanted.map(({ name }) => name).join(' and ')}`,
      purposes.length > 0 && `for ${purposes.join(' and ')}`,
    ]
      .filter(Boolean)
      .join(' ');
    if (hits.length === 0) {
      return {
        response: `Our catalog has nothing that fits: ${wish}. Ask for less at once, or try the search.`,
        suggestions: [`Which ${kind && concern ? kind : 'cleanser'} do you recommend?`],
      };
    }
    return {
      response: [
        `People choose these most often (${wish}):`,
        ...hits.map(({ brand, name }) => `- **${String(brand)}** ${String(name)}`),
        'Test a new product on your arm before your face meets it.',
      ].join('\n'),
      thinking:
        'We searched our catalog with your words and your profile; the most reviewed products come first.',
      suggestions: ['How do I test a new product?', 'How do I begin a routine?'],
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
