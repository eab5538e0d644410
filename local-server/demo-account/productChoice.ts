import type { ContentStore } from '../content/contentStore';
import { sql } from '../content/query/sql';

/** The products of a kind that suit the profile best, among those that many people know. */
export type ProductChoice = (sub_group: string, ingredientClass?: string) => number[];

const strongActives = ['BHA', 'AHA', 'AHAs_highMW', 'Dibenzoyl Peroxide'];

/** Strong actives are only chosen when asked for, since one in a routine is enough; ingredients to avoid never are. */
export function createProductChoice(
  store: ContentStore,
  profileScores: readonly string[],
  avoided: readonly string[],
): ProductChoice {
  const score = profileScores.map((name) => `coalesce(t.data ->> '${name}', 0)`).join(' + ');
  return (sub_group, ingredientClass) => {
    const holds = (list: readonly string[], field = 'ingredient_filter') =>
      `EXISTS (SELECT 1 FROM json_each(t.data -> '${field}') WHERE value IN ('${list.join("', '")}'))`;
    const isStrong = strongActives.includes(ingredientClass ?? '');
    const wanted = [
      `t.data ->> 'sub_group' = ?`,
      `t.data ->> 'number_of_reviews' >= 3`,
      `NOT ${holds(avoided, 'ingredients_normalized')}`,
      ...(ingredientClass ? [holds([ingredientClass])] : []),
      ...(isStrong ? [] : [`NOT ${holds(strongActives)}`]),
    ];
    const best = sql(`WHERE ${wanted.join(' AND ')} ORDER BY ${score} DESC, t.id LIMIT 4`, sub_group);
    return store.rows('product-filters', best).map(({ id }) => id);
  };
}
