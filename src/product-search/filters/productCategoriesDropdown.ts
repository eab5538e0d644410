import { productCategories, type ProductCategory } from '@/product-knowledge/productCategories';

/** An entry of the category list: a heading, or a sub-group with its heading as `parent`. */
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

/** All categories that a submitted product can have, with the last sub-group of each first. */
export const productCategoriesDropdownFull: readonly CategoryEntry[] = productCategories.flatMap((category) =>
  withSubGroups(category, category.data.toReversed()),
);
