import { interactionOf } from '../catalogue/ingredients/ingredientInteractions';
import { type Ingredient, ingredientTable, listed } from '../catalogue/ingredients/ingredientTable';
import { ingredientUse } from '../catalogue/ingredients/ingredientUse';
import { asksFor, asWords, type Question, type Reply } from './reply';

/** What people say for whole families, and the member that stands for them. */
const everydayNames: Readonly<Record<string, string>> = {
  aha: 'Glycolic Acid',
  bha: 'Salicylic Acid',
  ceramides: 'Ceramide Np',
  cica: 'Centella Asiatica',
  'vitamin a': 'Retinol',
  retinoid: 'Retinol',
  'vitamin b5': 'Panthenol',
};

const names: readonly (readonly [name: string, ingredient: Ingredient])[] = [
  ...[...ingredientTable.values()].flatMap((ingredient) =>
    [ingredient.name, ...listed(ingredient.facts.synonyms)].map(
      (name) => [asWords(name), ingredient] as const,
    ),
  ),
  ...Object.entries(everydayNames).map(
    ([name, known]) => [asWords(name), ingredientTable.get(known)!] as const,
  ),
].sort(([one], [other]) => other.length - one.length);

/** Those that the question names, the longest names first: "salicylic acid" isn't also an "acid". */
export function ingredientsIn(text: string): Ingredient[] {
  const found = new Set<Ingredient>();
  let rest = text;
  for (const [name, ingredient] of names) {
    if (!rest.includes(name)) continue;
    found.add(ingredient);
    rest = rest.replaceAll(name, ' · ');
  }
  return [...found].toSorted((one, other) => Number(!!other.facts.active) - Number(!!one.facts.active));
}

export function answerAboutIngredients(question: Question): Reply | undefined {
  const [first, second] = ingredientsIn(question.text);
  if (!first) return undefined;
  return second ? aboutPair(first, second) : aboutIngredient(first, question);
}

function aboutIngredient(ingredient: Ingredient, question: Question): Reply {
  const { name, facts } = ingredient;
  const lines = [`**${name}** ${facts.about}`, facts.opinion, ...adviceOn(ingredient), facts.restrictions];
  if (asksFor(question, 'pregnan*, breastfeed*, baby')) lines.unshift(pregnancyAdvice(ingredient));
  return {
    response: lines.filter(Boolean).join('\n'),
    thinking: `The ingredient guide has an entry for ${name}.`,
    suggestions: [`Can I combine ${name} with retinol?`, `Which serum has ${name}?`].slice(
      name === 'Retinol' ? 1 : 0,
    ),
    filters: { include_ingredients: [name] },
  };
}

/** How often and when, as the guide says it for the ingredient's class. */
export function adviceOn({ classes }: Ingredient): string[] {
  const use = classes.map((key) => ingredientUse[key]).find(Boolean);
  return [use?.usage_frequency, use?.am_comment, use?.waiting_time]
    .filter((advice) => typeof advice === 'string')
    .map((advice) => `- ${advice}`);
}

function pregnancyAdvice({ name, facts: { pregnant = 0 } }: Ingredient): string {
  if (pregnant >= 3) return `~ Avoid ${name} while you are pregnant or breastfeeding.`;
  if (pregnant === 2) return `~ Ask your doctor before you use ${name} while pregnant.`;
  return `The guide has no warning about ${name} in pregnancy. Your doctor knows you better than it does.`;
}

function aboutPair(one: Ingredient, other: Ingredient): Reply {
  const pair = [one.name, other.name];
  const known = interactionOf(one.name, other.name);
  const names = pair.join(' and ');
  const verdict = {
    positive: `+ **${names}** help each other. Use them together.`,
    negative: `~ **${names}** irritate skin or spoil each other on the same evening. Use them on different days.`,
    none: `The guide lists no trouble between **${names}**. Begin with one of them, and add the other after two weeks.`,
  }[known?.interaction ?? 'none'];
  return {
    response: verdict,
    thinking: known
      ? 'The table of combinations has this pair.'
      : 'The table of combinations lacks this pair.',
    suggestions: pair.map((name) => `What does ${name} do?`),
  };
}
