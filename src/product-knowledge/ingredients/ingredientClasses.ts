import type { CatalogueProduct } from '../catalogueProduct';

/** The names of ingredient classes, as they are shown to people, with the class keys that each stands for. */
export const ingredient_classes: Readonly<Record<string, readonly string[]>> = {
  AHA: ['AHAs_highMW', 'AHA'],
  BHA: ['BHA', 'Plant_based_BHA'],
  'Hyaluronic Acid': ['Hyaluronic_Acid'],
  Peptide: ['Peptide'],
  Probiotics: ['Probiotic'],
  Silicone: ['Silicone'],
  'Vitamin A': ['Vitamin_A'],
  'Vitamin C': ['Vitamin_C', 'Vitamin_C_Derivative'],
  'Ascorbic Acid': ['Vitamin_C'],
  'Glycolic acid': ['Glycolic Acid'],
  'Retinal/Retinol': ['Vitamin_A'],
  'Salicylic Acid': ['BHA'],
  Niacinamide: ['Vitamin_B3'],
  Ceramide: ['Ceramide'],
  'Matrixyl-3000': ['Palmitoyl Oligopeptide'],
  Resorcinol: ['Resorcinol'],
  'Vitamin A/Retinol Derivatives': ['Vitamin_A_Derivative', 'Vitamin_A_Ester'],
  'Vitamin E': ['Vitamin_E'],
  Allantoin: ['Allantoin'],
  'Azelaic Acid': ['Azelaic Acid'],
  Bakuchiol: ['Bakuchiol'],
  'Camellia Sinensis': ['Camellia Sinensis (yellow Tea) Leaf Extract'],
  'Centella Asiatica': ['Centella Asiatica'],
  Chamomile: ['Chamomilla Recutita Matricaria (chamomile) Flower Extract'],
  'Dibenzoyl Peroxide': ['Dibenzoyl Peroxide'],
  Eucalyptus: ['Eucalyptus Globulus Oil', 'Eucalyptus Radiata Leaf/stem Oil'],
  'Hamamelis Virginiana (witch Hazel)': ['Hamamelis Virginiana (witch Hazel)'],
  'Kojic Acid': ['Kojic Acid'],
  'Zinc Gluconate': ['Zinc Gluconate'],
  Arbutin: ['Alpha-arbutin'],
  'Tea-tree Oil': ['Tea-tree Oil'],
  'Cucubmber Extract': ['Cucumber (cucumis Sativus) Extract'],
  'Licorice Extract': ['Licorice Extract'],
  PHA: ['PHA'],
  Sulfur: ['Sulfur'],
};

const pick = (names: readonly string[]): Readonly<Record<string, readonly string[]>> =>
  Object.fromEntries(names.map((name) => [name, ingredient_classes[name] ?? []]));

export const ingredient_classes_common = pick([
  'AHA',
  'BHA',
  'PHA',
  'Hyaluronic Acid',
  'Peptide',
  'Vitamin C',
  'Retinal/Retinol',
  'Niacinamide',
  'Ceramide',
  'Vitamin A/Retinol Derivatives',
  'Vitamin E',
  'Azelaic Acid',
  'Bakuchiol',
]);

/** The class keys that a search filter may name directly. */
export const ingredient_classes_full: readonly string[] = [
  'AHA',
  'AHAs_highMW',
  'Acetyl Glucosamine',
  'Allantoin',
  'Alpha-arbutin',
  'Astaxanthin',
  'Azelaic Acid',
  'BHA',
  'Bakuchiol',
  'Butylene Glycol',
  'Caffeine',
  'Centella Asiatica',
  'Ceramide',
  'Chamomilla Recutita Matricaria (chamomile) Flower Extract',
  'Cholesterol',
  'Clay',
  'Cucumber (cucumis Sativus) Extract',
  'Dibenzoyl Peroxide',
  'Enzymatic exfoliant',
  'Eucalyptus Globulus Oil',
  'Eucalyptus Radiata Leaf/stem Oil',
  'Farnesol',
  'Hamamelis Virginiana (witch Hazel)',
  'Helichrysum Italicum Root Extract',
  'Humulus Lupulus Cone Extract',
  'Hyaluronic_Acid',
  'Hydroxyphenoxy Propionic Acid',
  'Kojic Acid',
  'Licorice Extract',
  'Linoleic Acid',
  'Linolenic Acid',
  'Melaleuca Alternifolia',
  'Melissa Officinalis Leaf Extract',
  'PHA',
  'Peptide',
  'Perilla Frutescens Sprout Extract',
  'Plant_Oil_high_in_EFA',
  'Plant_high_in_Polyphenols',
  'Prebiotic',
  'Probiotic',
  'Resorcinol',
  'Salvia Lavandulifolia Leaf Oil',
  'Silicone',
  'Styrax Benzoin Resin Oil',
  'Sulfur',
  'Tanacetum Annuum Flower Oil',
  'Tea-tree Oil',
  'Tranexamic Acid',
  'Vitamin_A',
  'Vitamin_A_Derivative',
  'Vitamin_A_Ester',
  'Vitamin_B1',
  'Vitamin_B12',
  'Vitamin_B2',
  'Vitamin_B3',
  'Vitamin_B5',
  'Vitamin_B6',
  'Vitamin_B7',
  'Vitamin_B9',
  'Vitamin_C',
  'Vitamin_C_Derivative',
  'Vitamin_D2',
  'Vitamin_D3',
  'Vitamin_E',
  'Vitamin_E_Derivative',
  'Vitamin_K1',
  'Vitamin_K3',
  'Zinc Gluconate',
  'Zinc Oxide',
  'Plant_based_BHA',
  'Glycolic Acid',
];

/** The strong actives: a product that holds one is no basic product. */
export const ingredient_classes_not_base = pick([
  'AHA',
  'BHA',
  'Vitamin A',
  'Vitamin A/Retinol Derivatives',
  'Bakuchiol',
  'Ascorbic Acid',
  'Niacinamide',
  'Azelaic Acid',
  'Kojic Acid',
  'PHA',
  'Sulfur',
  'Resorcinol',
]);

export const ingredient_classes_not_basic_full: readonly string[] =
  Object.values(ingredient_classes_not_base).flat();

/** Strong ingredients that no class above covers. */
export const ingredients_normalized_not_base: readonly string[] = [
  'Bromelain',
  'Ficin',
  'Papain',
  'Sr-pineapple Stem Bromelain',
  'Trypsin',
  'Ferulic Acid',
  'Tetrahexyldecyl Ascorbate',
  'Urea',
];

export function isBasicProduct(
  product: Pick<CatalogueProduct, 'ingredients_normalized' | 'ingredient_filter'>,
) {
  const strong = (list: readonly string[], names?: readonly string[] | null) =>
    names?.some((name) => list.includes(name));
  return (
    !strong(ingredients_normalized_not_base, product.ingredients_normalized) &&
    !strong(ingredient_classes_not_basic_full, product.ingredient_filter)
  );
}

/** The classes behind a display name; any other name is a class itself. */
export const ingredientClassKeys = (name: string): readonly string[] =>
  name === 'AHA_highMW' ? ['AHAs_highMW'] : (ingredient_classes[name] ?? [name]);
