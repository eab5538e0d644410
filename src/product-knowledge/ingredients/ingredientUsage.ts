import { tracesIn } from './traces';

/** How an ingredient that needs care is used; every field may be unknown. */
interface UsageFacts {
  /** How strongly it argues against the morning: from 3 on evenings only, 2 better in the evening. */
  am_number: number;
  am_comment: string;
  usage_frequency_per_week: number;
  usage_frequency: string;
  waiting_time_minutes: number;
  waiting_time: string;
  /** Weeks until an effect shows, by goal key. */
  expectation_time: Record<string, number>;
}

export interface IngredientInteraction {
  ingredient_1: string;
  ingredient_2: string;
  interaction: string;
}

/** A record of the special-ingredient list. */
export type SpecialIngredient = { [Fact in keyof UsageFacts]?: UsageFacts[Fact] | null } & {
  /** The ingredient's name, as in a product's `ingredients_normalized`. */
  ingredient: string;
  interactions?: IngredientInteraction[] | null;
};

/** The facts about the use of a product's special ingredients, sorted by the kind of fact. */
export type UsageDictionary = {
  [Fact in keyof UsageFacts]?: ({ ingredient_name: string } & Pick<UsageFacts, Fact>)[];
};

export type SpecialIngredients = readonly SpecialIngredient[];

const placesOf = new WeakMap<SpecialIngredients, Map<string, number[]>>();

/** An index from each ingredient to its places in the list, memoised because whole routines are looked up in it. */
function ingredientPlaces(list: SpecialIngredients): Map<string, number[]> {
  const known = placesOf.get(list);
  if (known) return known;
  const places = new Map<string, number[]>();
  list.forEach(({ ingredient }, place) => {
    const others = places.get(ingredient);
    if (others) others.push(place);
    else places.set(ingredient, [place]);
  });
  placesOf.set(list, places);
  return places;
}

/** The special ingredients that are in a product, in the order of the list. */
export function findSpecialIngredients(
  ingredients: readonly string[] | null | undefined,
  specialIngredients: SpecialIngredients | null | undefined,
): SpecialIngredient[] {
  if (!ingredients || !specialIngredients) return [];
  const places = ingredientPlaces(specialIngredients);
  const traces = tracesIn(ingredients);
  return [...new Set(ingredients)]
    .filter((name) => !traces.has(name))
    .flatMap((name) => places.get(name) ?? [])
    .sort((one, other) => one - other)
    .map((place) => specialIngredients[place]!);
}

/** Gathers the facts of the special ingredients that are in a product, in the order of the list. */
export function specialIngredientsDict(
  ingredients: readonly string[] | null | undefined,
  specialIngredients: SpecialIngredients | null | undefined,
): UsageDictionary {
  const dictionary: Record<string, object[]> = {};
  const found = findSpecialIngredients(ingredients, specialIngredients);
  for (const { ingredient, interactions: _, ...facts } of found) {
    for (const [fact, value] of Object.entries(facts)) {
      if (value != null) (dictionary[fact] ??= []).push({ ingredient_name: ingredient, [fact]: value });
    }
  }
  return dictionary;
}

export interface SpecialIngredientsData {
  /** The ingredients that are least suited to the morning. Of each list, readers take the first. */
  highestAmNumberData: { ingredient_name: string; am_number: number; am_comment: string }[];
  lowestFrequencyData: { ingredient_name: string; usage_frequency: string; usageFrequencyPerWeek: number }[];
  highestWaitingTimeData: { ingredient_name: string; waiting_time: string; waitingTimeMinutes: number }[];
  /** Weeks until each effect shows, by ingredient and effect. */
  expectationTime: Record<string, Record<string, number>>;
}

/** `SpecialIngredientsData` of which any part may be unknown. */
export type KnownIngredientsData = {
  [Field in keyof SpecialIngredientsData]?: SpecialIngredientsData[Field] | null;
};

type NumberFact = 'am_number' | 'usage_frequency_per_week' | 'waiting_time_minutes';
type TextFact = 'am_comment' | 'usage_frequency' | 'waiting_time';

/** The ingredients with the extreme number of a fact, such as the longest wait, and their texts about it. */
function mostTelling(
  dictionary: UsageDictionary,
  numberFact: NumberFact,
  textFact: TextFact,
  choose: (...numbers: number[]) => number,
): { ingredient_name: string; number: number; text: string }[] {
  const listOf = (fact: NumberFact | TextFact) => {
    const entries: unknown = dictionary[fact];
    return (Array.isArray(entries) ? entries : []) as Record<string, string | number>[];
  };
  const numbered = listOf(numberFact).filter((entry) => Number.isFinite(entry[numberFact]));
  const number = choose(...numbered.map((entry) => Number(entry[numberFact])));
  return numbered
    .filter((entry) => entry[numberFact] === number)
    .flatMap(({ ingredient_name }) => {
      const commented = listOf(textFact).find((entry) => entry.ingredient_name === ingredient_name);
      const text = commented?.[textFact];
      return text ? [{ ingredient_name: String(ingredient_name), number, text: String(text) }] : [];
    });
}

export function processIngredientData(dictionary: UsageDictionary): SpecialIngredientsData {
  const expected = Array.isArray(dictionary.expectation_time) ? dictionary.expectation_time : [];
  return {
    highestAmNumberData: mostTelling(dictionary, 'am_number', 'am_comment', Math.max).map(
      ({ ingredient_name, number, text }) => ({ ingredient_name, am_number: number, am_comment: text }),
    ),
    lowestFrequencyData: mostTelling(dictionary, 'usage_frequency_per_week', 'usage_frequency', Math.min).map(
      ({ ingredient_name, number, text }) => ({
        ingredient_name,
        usage_frequency: text,
        usageFrequencyPerWeek: number,
      }),
    ),
    highestWaitingTimeData: mostTelling(dictionary, 'waiting_time_minutes', 'waiting_time', Math.max).map(
      ({ ingredient_name, number, text }) => ({
        ingredient_name,
        waiting_time: text,
        waitingTimeMinutes: number,
      }),
    ),
    expectationTime: Object.fromEntries(
      expected
        // A "general" time says nothing about a single effect.
        .filter(({ expectation_time }) => expectation_time && !('general' in expectation_time))
        .map(({ ingredient_name, expectation_time }) => [ingredient_name, expectation_time]),
    ),
  };
}
