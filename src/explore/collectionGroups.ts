import { ingredientClassKeys } from '@/product-knowledge/ingredients/ingredientClasses';
import type { Care } from '@/product-knowledge/productWarning';
import { type FilterPresetKey, filterPresets } from '@/product-search/filters/filterPresets';
import { classesToAvoid } from '@/product-search/searchCare';

/** A row of collections. */
export interface CollectionGroup {
  /** The text key of the title, below `explorePage`. */
  title: string;
  data: readonly FilterPresetKey[];
  /** A button that leads to another screen on the same subject. */
  navTo?: { cta: string; stack: 'HomeStack' | 'ProfileStack'; screen: string };
}

export const collectionGroupsKelvra: readonly CollectionGroup[] = [
  {
    title: 'kelvraRoutine',
    data: ['kelvra_oil_cleansers', 'kelvra_cleanser', 'kelvra_moisturizer', 'kelvra_sunscreen'],
  },
];

export const collectionGroups: readonly CollectionGroup[] = [
  {
    title: 'essentialSkinFixes',
    data: [
      'oily_skin_balance',
      'barrier_repair',
      'hydration_station',
      'very_dry_skin',
      'sensitive_skin_essentials',
    ],
  },
  {
    title: 'troubleshooters',
    data: ['blemish_buster', 'glow_booster', 'pore_minimizers', 'aging_skin_care'],
  },
  {
    title: 'powerIngredients',
    data: ['niacinamide_boost', 'retinoid_rookies', 'vitamin_c_boost', 'exfoliation_experts'],
  },
  { title: 'communityFavorites', data: ['new_arrivals', 'top_rated', 'popular', 'most_reviewed'] },
  {
    title: 'beautyPassport',
    data: ['korean_brands', 'japanese_brands', 'eu_brands', 'popular_brands'],
    navTo: { cta: 'seeAllBrands', stack: 'HomeStack', screen: 'BrandSearch' },
  },
  {
    title: 'lifestyleValues',
    data: ['vegan', 'clean_beauty', 'eco_friendly'],
    navTo: { cta: 'addLifestyle', stack: 'ProfileStack', screen: 'LifestyleChoicesScreen' },
  },
  { title: 'seasonalEssentials', data: ['winter_wonders', 'summer_essentials'] },
];

/** Leaves out the collections that only have ingredients which the user should avoid. */
export function collectionsWithCare(keys: readonly FilterPresetKey[], care: Care): FilterPresetKey[] {
  const avoided = classesToAvoid(care);
  return keys.filter((key) => {
    const wanted = filterPresets[key].params?.filters?.ingredient_filter ?? [];
    const isOut = (name: string) => ingredientClassKeys(name).some((one) => avoided.has(one));
    return wanted.length === 0 || !wanted.every(isOut);
  });
}
