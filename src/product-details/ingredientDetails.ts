import type { Translate } from '@/language/t';
import type { IngredientInfo } from '@/server-access/endpoints/products';

import { comedogenicScore, ingredientFunctions, lvls, lvlsPregnancy, translations } from './ingredientTables';

/** The keys of the warnings that matter to a user with these lifestyle choices. */
export function ingredientWarnings(
  { customization }: IngredientInfo,
  lifestyleChoices: readonly string[] | null | undefined,
): string[] {
  const levelFor = (choice: string, kind: 'Pregnant' | 'Allergen' | 'Comedogenic') =>
    (lifestyleChoices?.includes(choice) && customization?.[kind]) || 0;
  const warnings = [
    customization?.['EU Banned'] && 'euBanned',
    lvlsPregnancy[levelFor('tag_pregnant', 'Pregnant')],
    lvls[levelFor('tag_allergen', 'Allergen')],
    comedogenicScore(levelFor('tag_comedogenic', 'Comedogenic')),
  ];
  return warnings.filter((warning) => typeof warning === 'string');
}

const sectionFields = [
  'environmental_warning',
  'description',
  'function',
  'opinion',
  'restrictions',
] as const;
type SectionField = (typeof sectionFields)[number];

export interface IngredientSection {
  heading: SectionField;
  body: string | string[];
}

/** Leaves out texts that say no more than "Glycerin is an ingredient." */
const tellsMoreThanTheName = (body: string | string[], name: string) => body.length > name.length + 40;

/** The sections of text about an ingredient. */
export const ingredientSections = (info: IngredientInfo): IngredientSection[] =>
  sectionFields.flatMap((heading) => {
    const body = info[heading];
    if (!body?.length) return [];
    const isProse = heading === 'description' || heading === 'opinion';
    return isProse && !tellsMoreThanTheName(body, info.name) ? [] : [{ heading, body }];
  });

/** What an ingredient does in a product, with an explanation each; functions without one are left out. */
export const explainedFunctions = (functions: string, t: Translate) =>
  functions
    .split(', ')
    .map((name) => name.toUpperCase())
    .filter((name) => ingredientFunctions.has(name))
    .map((name) => ({ name: t(`ingFunctions.${name}`), explanation: t(`fnExplanations.${name}`) }));

/** Translates a note sentence by sentence; unknown sentences stay as they are. */
export function translateSentences(text: string, t: Translate): string {
  const sentences = text.split(/\.(?:\s|$)/).map((sentence) => sentence.trim());
  return sentences
    .filter((sentence) => sentence.length > 1)
    .map((sentence) => t(`bottomShelf.${sentence}`, { defaultValue: sentence }).trim())
    .map((sentence) => (sentence.endsWith('.') ? sentence : `${sentence}.`))
    .join(' ');
}

/** The text of a section that isn't a list of functions. */
export function sectionText({ heading, body }: IngredientSection, t: Translate): string {
  if (Array.isArray(body)) return body.join('.\n');
  return translations.includes(heading) ? translateSentences(body, t) : body;
}

/**
 * Facts about UV filters have keys such as "UVA Protection" and "endocrineDisrupting"; this gives them all snake case.
 */
export const withSnakeCaseKeys = (facts: Record<string, unknown>): Record<string, unknown> =>
  Object.fromEntries(
    Object.entries(facts).map(([key, value]) => [
      key
        .replace(/([a-z\d])([A-Z])/g, '$1_$2')
        .replace(/[\s-]+/g, '_')
        .toLowerCase(),
      value,
    ]),
  );
