import { isPraise } from './lifestyleTags';

export interface LifestyleSatisfaction {
  /** The user's choices that a product meets, and those it violates. */
  positive: string[];
  negative: string[];
}

/** Which lifestyle choices a product meets. Unknown ones count as violated, except for "cruelty free". */
export function processLifestyleSatisfaction(
  productTags: object | null | undefined,
  lifestyleChoices: readonly string[] | null | undefined,
): LifestyleSatisfaction {
  const satisfaction: LifestyleSatisfaction = { positive: [], negative: [] };
  if (!productTags) return satisfaction;
  for (const choice of lifestyleChoices ?? []) {
    const tag = (productTags as Readonly<Record<string, unknown>>)[choice];
    if (isPraise(choice)) {
      if (tag === true) satisfaction.positive.push(choice);
    } else {
      satisfaction[tag === false ? 'positive' : 'negative'].push(choice);
    }
  }
  return satisfaction;
}
