import { activeFamilies } from './activeFamilies';
import { baseFamilies } from './baseFamilies';
import { botanicalFamilies } from './botanicalFamilies';
import { emollientFamilies } from './emollientFamilies';
import { hairAndNailFamilies } from './hairAndNailFamilies';
import type { IngredientFacts } from './ingredientFacts';
import { medicineFamilies } from './medicineFamilies';
import { namesElsewhere } from './namesElsewhere';
import { preservativeFamilies } from './preservativeFamilies';
import { scentFamilies } from './scentFamilies';
import { surfactantFamilies } from './surfactantFamilies';
import { uvFilterFamilies } from './uvFilterFamilies';

export interface Ingredient {
  id: number;
  /** The ingredient's name in the `ingredients_normalized` of products. */
  name: string;
  /** Other names on packs and in everyday speech, in all languages. */
  synonyms: readonly string[];
  facts: IngredientFacts;
  classes: readonly string[];
  traits: readonly string[];
  /** The product tags that the ingredient sets, without "tag_". */
  kinds: ReadonlySet<string>;
  quality: number;
}

export const listed = (text: string | undefined, separator = ', ') => (text ? text.split(separator) : []);

/** All ingredients of the catalogue, by name. */
export const ingredientTable: ReadonlyMap<string, Ingredient> = readFamilies();

function readFamilies(): Map<string, Ingredient> {
  const table = new Map<string, Ingredient>();
  const families = [
    ...baseFamilies,
    ...emollientFamilies,
    ...surfactantFamilies,
    ...activeFamilies,
    ...botanicalFamilies,
    ...scentFamilies,
    ...preservativeFamilies,
    ...uvFilterFamilies,
    ...medicineFamilies,
    ...hairAndNailFamilies,
  ];
  for (const { names, members = {}, ...common } of families) {
    const named = listed(names).map((name) => [name, {}] as const);
    for (const [name, own] of [...Object.entries(members), ...named]) {
      if (table.has(name)) throw new Error(`The ingredient "${name}" stands in two families`);
      const facts: IngredientFacts = { ...common, ...own };
      table.set(name, {
        id: table.size + 1,
        name,
        synonyms: [...listed(facts.synonyms), ...(namesElsewhere.get(name) ?? [])],
        facts,
        classes: listed(facts.classes),
        traits: listed(facts.traits, ' '),
        kinds: kindsOf(facts),
        quality: facts.quality ?? 0,
      });
    }
  }
  for (const name of namesElsewhere.keys())
    if (!table.has(name)) throw new Error(`The ingredient "${name}" stands in no family`);
  return table;
}

function kindsOf(facts: IngredientFacts): Set<string> {
  const kinds = new Set(listed(facts.kinds, ' '));
  if ((facts.allergen ?? 0) >= 2) kinds.add('allergen');
  if ((facts.comedogenic ?? 0) >= 3) kinds.add('comedogenic');
  if ((facts.pregnant ?? 0) >= 2) kinds.add('pregnant');
  if ((facts.animal ?? 0) >= 2) kinds.add('vegan');
  if ((facts.animal ?? 0) >= 3) kinds.add('halal');
  if (facts.environment?.length) kinds.add('environmental');
  return kinds;
}
