import { productCategories, type ProductCategory } from '@/product-knowledge/productCategories';

/** A category's heading, or one of its sub-groups, which name their heading as `parent`. */
export interface CategoryEntry {
  label: string;
  value: string;
  emoji?: true;
  parent?: string;
}

const withSubGroups = ({ title }: ProductCategory, subGroups: readonly string[]): CategoryEntry[] => {
  const heading = `${title}_cat`;
  return [
    { label: title, value: heading, emoji: true },
    ...subGroups.map((subGroup) => ({ label: subGroup, value: subGroup, parent: heading })),
  ];
};

/** The categories that the search filter offers. */
export const productCategoriesDropdown: readonly CategoryEntry[] = productCategories
  .filter((category) => category.showInFilter)
  .flatMap((category) => withSubGroups(category, category.data));

/** Every category, each with its last sub-group first: what a submitted product can be. */
export const productCategoriesDropdownFull: readonly CategoryEntry[] = productCategories.flatMap((category) =>
  withSubGroups(category, category.data.toReversed()),
);
