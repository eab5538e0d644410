import type { ContentStore } from '../content/contentStore';
import { sql } from '../content/query/sql';

/** The products of a kind that suit the profile best, among those that many people know. */
export type ProductChoice = (sub_group: string, ingredientClass?: string) => number[];

export function createProductChoice(store: ContentStore, profileScores: readonly string[]): ProductChoice {
  const score = profileScores.map((name) => `coalesce(t.data ->> '${name}', 0)`).join(' + ');
  return (sub_group, ingredientClass) => {
    const has = ingredientClass
      ? `AND EXISTS (SELECT 1 FROM json_each(t.data -> 'ingredient_filter') WHERE value = ?)`
      : '';
    return store
      .rows(
        'product-filters',
        sql(
          `WHERE t.data ->> 'sub_group' = ? ${has} AND t.data ->> 'number_of_reviews' >= 3 ORDER BY ${score} DESC, t.id LIMIT 4`,
          sub_group,
          ...(ingredientClass ? [ingredientClass] : []),
        ),
      )
      .map(({ id }) => id);
  };
}
