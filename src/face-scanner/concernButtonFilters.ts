import { categoryBases } from '@/product-search/filters/categoryBases';
import type { SearchFiltersInput } from '@/product-search/filters/searchFilters';

const cleansers = categoryBases.cleanser.sub_group;
const lightMoisturizers = categoryBases.moisturizer.light.sub_group;
const actives = ['serum', 'toner', 'treatment'];
const richCreams = {
  sub_group: ['face balm and butter', 'day cream'],
  consistency: ['cream', 'heavy cream', 'balm', 'butter'],
};
const lightTextures = ['light cream', 'gel', 'lotion', 'cream'];
const simple = { base_products_only: 'true', popular_brand_filter: 'true' } as const;
const popular = { popular_brand_filter: 'true' } as const;

/** Some search terms end in a blank: the search then looks for the whole word, not for its beginning. */
const hyaluronicWord = {
  sub_group: ['serum'],
  ingredient_filter: ['Hyaluronic Acid'],
  searchTerm: 'Hyaluronic ',
};
const hyaluronic = { ...hyaluronicWord, searchTerm: 'Hyaluronic' };
const retinolWord = {
  sub_group: ['serum'],
  ingredient_filter: ['Vitamin_A', 'Bakuchiol'],
  searchTerm: 'Retinol ',
};
const vitaminCWord = { sub_group: actives, ingredient_filter: ['Vitamin_C'], searchTerm: 'Vitamin C ' };
const salicylic = { sub_group: actives, ingredient_filter: ['BHA'], searchTerm: 'Salicylic Acid' };
const acids = {
  sub_group: ['serum', 'toner', 'peeling exfoliator', 'treatment'],
  ingredient_filter: ['AHAs_highMW'],
};
const lactic = { ...acids, searchTerm: 'Lactic ' };
const mandelic = { ...acids, searchTerm: 'mandelic ' };
const sunscreen = { sub_group: ['day cream spf'], extras: ['tag_spf_50', 'tag_spf_30'] };
const ceramideCream = { sub_group: lightMoisturizers, ingredient_filter: ['Ceramide'], ...popular };
const gentleCleanser = { sub_group: cleansers, ...simple };
const simpleMoisturizer = {
  sub_group: ['face balm and butter', 'day cream', 'night cream', 'moisturizing gel', 'moisturizing lotion'],
  ...simple,
};

const ageingSkin = {
  btn_retinol_serum: retinolWord,
  btn_Vitamin_C_serum: vitaminCWord,
  btn_simple_moisturizer: simpleMoisturizer,
  btn_sunscreen: sunscreen,
};
const sensitiveSkin = {
  btn_gentle_cleanser: { sub_group: cleansers },
  btn_hyaluronic_acid_serum: hyaluronic,
  btn_moisturizer: ceramideCream,
};
const inflamedSkin = {
  btn_hyaluronic_acid_serum: hyaluronic,
  btn_moisturizer: ceramideCream,
  btn_gentle_cleanser: gentleCleanser,
};

const buttons: Readonly<Record<string, Readonly<Record<string, SearchFiltersInput>>>> = {
  dry: {
    btn_hyaluronic_acid_serum: hyaluronicWord,
    btn_heavy_moisturizer: richCreams,
    btn_squalane_oil: {
      consistency: ['oil'],
      searchTerm: 'Squalene 100',
      exclude_ingredients: ['Retinol', 'Vitamin C', 'Ascorbic Acid', 'Bakuchiol'],
    },
  },
  concern_fine_lines: {
    btn_retinol_product: retinolWord,
    btn_simple_moisturizer: simpleMoisturizer,
    btn_sunscreen: sunscreen,
  },
  concern_pores: {
    btn_hyaluronic_acid_serum: hyaluronic,
    btn_cleanser: { sub_group: cleansers },
    btn_salicylic_acid_serum: salicylic,
  },
  concern_dark_circles: {
    btn_caffeine_rich_eye_cream: {
      sub_group: ['serum', 'day cream', 'night cream', 'eye cream'],
      searchTerm: 'Caffeine',
    },
    btn_sunscreen: sunscreen,
  },
  combination: { btn_moisturizer: { ...ceramideCream, extras: ['tag_comedogenic'] } },
  concern_mild_acne: {
    btn_simple_moisturizer: { sub_group: lightMoisturizers, extras: ['tag_comedogenic'], ...simple },
    btn_gentle_cleanser: gentleCleanser,
    btn_purifying_cleanser: {
      sub_group: ['gel cleanser', 'micellar water', 'foam cleanser', 'cream cleanser', 'face wash'],
      ingredient_filter: ['BHA'],
    },
  },
  concern_acne_scars: {
    btn_retinoid_serum: retinolWord,
    btn_Vitamin_C_serum: vitaminCWord,
    btn_simple_moisturizer: simpleMoisturizer,
    btn_sunscreen: sunscreen,
  },
  concern_sensitive_skin: sensitiveSkin,
  concern_puffiness: {
    btn_moisturizer: {
      sub_group: [
        'serum',
        'day cream',
        'night cream',
        'eye cream',
        'moisturizing gel',
        'moisturizing lotion',
      ],
      ...popular,
    },
  },
  normal: {
    btn_antioxidant_serum: { sub_group: actives, searchTerm: 'Antioxidant ' },
    btn_sunscreen: sunscreen,
  },
  oily: {
    btn_hyaluronic_acid_serum: hyaluronicWord,
    btn_lightweight_moisturizer: {
      sub_group: ['day cream', 'moisturizing gel', 'moisturizing lotion'],
      consistency: lightTextures,
    },
  },
  concern_blackheads: { btn_salicylic_acid_serum: salicylic },
  concern_whiteheads: { btn_lactic_acid: lactic, btn_mandelic_acid: mandelic },
  concern_uneven_texture: {
    btn_lactic_acid: lactic,
    btn_mandelic_acid: mandelic,
    btn_simple_moisturizer: {
      sub_group: [
        'day cream',
        'moisturizing gel',
        'moisturizing lotion',
        'face balm and butter',
        'day cream spf',
      ],
      ...simple,
    },
  },
  concern_wrinkles: ageingSkin,
  concern_redness: { btn_moisturizer: ceramideCream },
  concern_dullness: { btn_Vitamin_C_serum: vitaminCWord, btn_hyaluronic_acid_serum: hyaluronicWord },
  concern_hyperpigmentation: {
    ...ageingSkin,
    btn_retinol_serum: { ...retinolWord, searchTerm: 'Retinol' },
    btn_Vitamin_C_serum: { ...vitaminCWord, searchTerm: 'Vitamin C' },
  },
  concern_inflamed_acne: {
    btn_gentle_cleanser: gentleCleanser,
    btn_salicylic_acid_serum: salicylic,
    btn_simple_moisturizer: {
      sub_group: ['day cream', 'night cream', 'moisturizing gel', 'moisturizing lotion'],
      consistency: lightTextures,
      extras: ['tag_comedogenic'],
      ...simple,
    },
  },
  concern_very_dry_skin: {
    btn_hyaluronic_acid_serum: hyaluronic,
    btn_heavy_moisturizer: { ...richCreams, ingredient_filter: ['Ceramide'] },
  },
  concern_loss_of_elasticity: ageingSkin,
  concern_sensitized: sensitiveSkin,
  concern_rosacea: inflamedSkin,
  concern_eczema: inflamedSkin,
};

/** The searches that product words in advice lead to, by skin type or concern. */
export const concernButtonFilters = Object.fromEntries(
  Object.entries(buttons).map(([key, filter_buttons]) => [key, { filter_buttons }]),
);
