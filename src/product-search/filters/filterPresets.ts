import { categoryBases } from './categoryBases';
import type { SearchParams } from '../searchParams';

export interface FilterPreset {
  /** The texts of a preset are text keys. */
  title: string;
  description: string;
  emoji: string;
  /** The parameters of the search screen; without them a preset opens an empty search. */
  params?: SearchParams;
}

const presetSorts = {
  new_arrivals: ['createdAt:desc'],
  top_rated: ['review_score:desc'],
  popular: ['number_of_shares:desc', 'number_of_reviews:desc'],
  most_reviewed: ['number_of_reviews:desc'],
} as const;

const { cleanser, moisturizer, serums, sunscreen } = categoryBases;
const { light, heavy } = moisturizer;
const moisturizersAndSerums = [...heavy.sub_group, ...serums.sub_group];
const lightMoisturizersAndSerums = [...light.sub_group, ...serums.sub_group];
const moisturizersSerumsAndCleansers = [...moisturizersAndSerums, ...cleanser.sub_group];
const wholeRoutine = [...heavy.sub_group, ...cleanser.sub_group, ...serums.sub_group, 'sun protection'];

const hydratingIngredients = ['Hyaluronic Acid', 'Ceramide', 'Vitamin E', 'Peptide', 'Allantoin'];

/** Turns off everything personal, for collections that are the same for all users. */
const nothingPersonal = ['skinType', 'skinConcerns', 'sub_group', 'regions', 'name_tokens'] as const;

const simpleSensitiveCare = {
  base_products_only: 'true',
  skinConcerns: ['concern_mild_acne', 'concern_sensitive_skin'],
  extras: ['tag_comedogenic'],
} as const;

const sunFilters = [
  'Titanium Dioxide',
  'Zinc Oxide',
  'Avobenzone',
  'Bemotrizinol',
  'Diethylamino Hydroxybenzoyl Hexyl Benzoate',
  'Diethylhexyl Butamido Triazone',
  'Drometrizole Trisiloxane',
  'Ecamsule',
  'Ensulizole',
  'Homosalate',
  'Isoamyl P-methoxycinnamate',
  'Octinoxate',
  'Octisalate',
  'Octocrylene',
  'Octyltriazone',
  'Oxybenzone',
  'Padimate O',
  'Butyl Methoxydibenzoylmethane',
  'Uvasorb Heb or Iscotrizinol',
  'Mexoryl XL',
  'Terephthalylidene Dicamphor Sulfonic Acid',
  'Phenylbenzimidazol Sulfonic Acid',
  'Homomenthylsalicylate',
  'Octylmethoxycinnamate or Ethylhexyl Methoxycinnamate',
  'Octylsalicylate or Ethylhexyl Salicylate',
  'Octocrilene',
  'Benzophenone-3',
  'Ethylhexyl dimethyl PABA',
];

const presetParams = {
  sensitive_skin_essentials: {
    filters: {
      targetConcerns: ['concern_sensitive_skin'],
      base_products_only: 'true',
      sub_group: wholeRoutine,
      number_of_shares: [10],
    },
  },
  blemish_buster: {
    filters: {
      targetConcerns: ['concern_blackheads'],
      extras: ['tag_comedogenic'],
      ingredient_filter: ['BHA', 'Azelaic Acid', 'Niacinamide'],
      number_of_shares: [50],
      sub_group: moisturizersAndSerums,
    },
    sortBy: presetSorts.popular,
  },
  glow_booster: {
    filters: {
      targetConcerns: ['concern_dullness', 'concern_uneven_texture'],
      ingredient_filter: ['Vitamin C', 'PHA', 'AHA'],
      number_of_shares: [50],
      sub_group: moisturizersAndSerums,
    },
    sortBy: presetSorts.popular,
  },
  aging_skin_care: {
    filters: {
      targetConcerns: ['concern_loss_of_elasticity', 'concern_wrinkles'],
      ingredient_filter: ['Retinal/Retinol', 'Resorcinol', 'Bakuchiol', 'Peptide'],
      number_of_shares: [50],
      sub_group: moisturizersAndSerums,
    },
    sortBy: presetSorts.popular,
  },
  very_dry_skin: {
    filters: {
      skinType: ['dry'],
      targetConcerns: ['concern_very_dry_skin'],
      consistency: heavy.consistency,
      ingredient_filter: ['Hyaluronic Acid', 'Ceramide', 'Vitamin E'],
      number_of_shares: [50],
      sub_group: moisturizersAndSerums,
    },
    sortBy: presetSorts.popular,
  },
  barrier_repair: {
    filters: {
      ingredient_filter: ['Ceramide', 'Vitamin E', 'Allantoin', 'Niacinamide'],
      number_of_shares: [50],
      sub_group: moisturizersAndSerums,
    },
    sortBy: presetSorts.popular,
  },
  pore_minimizers: {
    filters: {
      targetConcerns: ['concern_pores'],
      ingredient_filter: ['BHA', 'Niacinamide'],
      sub_group: serums.sub_group,
    },
    sortBy: presetSorts.popular,
  },
  niacinamide_boost: {
    filters: {
      searchTerm: 'Niacina',
      ingredient_filter: ['Niacinamide'],
      number_of_shares: [20],
      sub_group: moisturizersAndSerums,
    },
    sortBy: presetSorts.popular,
  },
  retinoid_rookies: {
    filters: {
      ingredient_filter: ['Retinal/Retinol', 'Vitamin A/Retinol Derivatives'],
      searchTerm: 'retin',
      number_of_shares: [3],
      sub_group: moisturizersAndSerums,
    },
    sortBy: presetSorts.popular,
  },
  vitamin_c_boost: {
    filters: {
      ingredient_filter: ['Vitamin C'],
      number_of_shares: [20],
      sub_group: moisturizersAndSerums,
    },
    sortBy: presetSorts.popular,
  },
  exfoliation_experts: {
    filters: {
      ingredient_filter: ['AHA', 'BHA', 'PHA'],
      number_of_shares: [50],
      sub_group: serums.sub_group,
    },
    sortBy: presetSorts.popular,
  },
  oily_skin_balance: {
    filters: {
      skinType: ['oily'],
      extras: ['tag_comedogenic'],
      ingredient_filter: ['Niacinamide', 'BHA'],
      number_of_shares: [50],
      sub_group: moisturizersSerumsAndCleansers,
    },
    sortBy: presetSorts.popular,
  },
  hydration_station: {
    filters: {
      consistency: light.consistency,
      ingredient_filter: ['Hyaluronic Acid', 'Ceramide'],
      number_of_shares: [50],
      sub_group: lightMoisturizersAndSerums,
    },
    sortBy: presetSorts.popular,
  },
  dry_skin_hydration: {
    filters: {
      skinType: ['dry'],
      consistency: heavy.consistency,
      ingredient_filter: hydratingIngredients,
      number_of_shares: [50],
      sub_group: moisturizersAndSerums,
    },
    sortBy: presetSorts.popular,
  },
  vegan: {
    filters: { extras: ['tag_vegan', 'tag_cruelty_free'], number_of_shares: [50] },
    sortBy: presetSorts.popular,
  },
  clean_beauty: {
    filters: {
      extras: ['tag_parabens', 'tag_sls', 'tag_endocrine_disrupting', 'tag_silicone', 'tag_phthalates'],
    },
    sortBy: presetSorts.popular,
  },
  eco_friendly: {
    filters: { extras: ['tag_environmental', 'tag_microplastic'] },
    sortBy: presetSorts.popular,
  },
  winter_wonders: {
    filters: {
      consistency: ['heavy cream', 'butter', 'balm', 'cream', 'oil'],
      ingredient_filter: hydratingIngredients,
    },
    sortBy: presetSorts.popular,
  },
  summer_essentials: {
    filters: {
      exclude_ingredient_filter: ['Retinal/Retinol'],
      consistency: light.consistency,
      ingredient_filter: hydratingIngredients,
      sub_group: [
        'sun protection',
        'day cream spf',
        'toner',
        'serum',
        'moisturizing gel',
        'moisturizing lotion',
        'day cream',
      ],
    },
    sortBy: presetSorts.popular,
  },
  new_arrivals: { sortBy: presetSorts.new_arrivals, disable: nothingPersonal },
  top_rated: {
    filters: { number_of_reviews: [15], review_score: [4] },
    sortBy: presetSorts.top_rated,
    disable: nothingPersonal,
  },
  popular: { sortBy: presetSorts.popular, disable: nothingPersonal },
  most_reviewed: {
    filters: { number_of_reviews: [100] },
    sortBy: presetSorts.most_reviewed,
    disable: nothingPersonal,
  },
  korean_brands: { brandFilter: 'korean' },
  japanese_brands: { brandFilter: 'japanese' },
  eu_brands: { brandFilter: 'european' },
  us_brands: undefined,
  popular_brands: { addPopularBrands: true },
  kelvra_oil_cleansers: {
    filters: {
      ...simpleSensitiveCare,
      consistency: ['oil', 'balm'],
      sub_group: categoryBases.oil_cleansers.sub_group,
    },
  },
  kelvra_cleanser: {
    filters: {
      ...simpleSensitiveCare,
      consistency: ['gel', 'foam', 'cream'],
      sub_group: cleanser.sub_group,
    },
  },
  kelvra_moisturizer: {
    filters: { ...simpleSensitiveCare, consistency: light.consistency, sub_group: light.sub_group },
  },
  kelvra_sunscreen: {
    filters: { ...simpleSensitiveCare, include_ingredients: sunFilters, sub_group: sunscreen.sub_group },
  },
} as const satisfies Record<string, SearchParams | undefined>;

export type FilterPresetKey = keyof typeof presetParams;

function preset([key, params]: [string, SearchParams | undefined]): [string, FilterPreset] {
  const texts = `productSearch.collections.${key}`;
  return [
    key,
    {
      title: `${texts}.title`,
      description: `${texts}.description`,
      emoji: `${texts}.emoji`,
      ...(params && { params }),
    },
  ];
}

/** The named searches behind the collections of the explore tab. */
export const filterPresets = Object.fromEntries(Object.entries(presetParams).map(preset)) as Readonly<
  Record<FilterPresetKey, FilterPreset>
>;
