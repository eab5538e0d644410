import type { tagIngredientLists } from './productFields';
import type { LifestyleTag } from './skin/lifestyleTags';
import type { ConcernKey, SkinType } from './skin/skinModel';

export type ProductTag =
  | LifestyleTag
  | 'tag_eu_banned'
  | 'tag_spf_15'
  | 'tag_spf_30'
  | 'tag_spf_50'
  | 'tag_uv_filter';

/** The scores, 0 to 1, that the server computed for a product; the app weighs them against the user's skin. */
export type ProductScores = Partial<Record<SkinType | ConcernKey, number | null>> & {
  /** The kind of product, which decides how its scores are judged. */
  sub_group?: string | null;
};

/** The brand as the catalogue knows it; present on a product only when the request populates it. */
export interface BrandDetails {
  id: number;
  brand?: string | null;
  logo_link?: string | null;
  country?: string | null;
  country_code?: string | null;
  producer?: string | null;
  cruelty_free?: 'yes' | 'no' | 'unknown' | null;
  cruelty_free_certificates?: string[] | null;
  verified?: boolean | null;
}

/**
 * One product of the catalogue. A field that the request didn't ask for is absent; one that the server has no
 * value for is null. Readers tell the two apart.
 */
export interface CatalogueProduct extends ProductScores, Partial<Record<ProductTag, boolean | null>> {
  id: number;
  index?: string | null;
  name?: string | null;
  brand?: string | null;
  brand_details?: BrandDetails | null;
  super_group?: string | null;
  consistency?: string | null;
  /** Marks for quality and efficiency, from 0 to 3; -1 when unknown. */
  base_score?: number | null;
  efficiency?: number | null;
  ingredients_normalized?: string[] | null;
  /** The special ingredient classes that the product contains. */
  ingredient_filter?: string[] | null;
  price_euro?: number | null;
  price_euro_affiliates?: number | null;
  spf?: number | null;
  image_thumbnail_link?: string | null;
  image_list_link?: string | null;
  image_main_link?: string | null;
  image_hero_link?: string | null;
  verified?: boolean | null;
  from_user?: boolean | null;
  product_details?: ProductDetails | null;
}

export interface SurfactantInformation {
  Surfactant_type?: string | null;
  Pros?: string | null;
  Cons?: string | null;
  Irritation_level?: string | number | null;
}

export interface UvFilterInformation {
  UVA_protection?: string | null;
  UVB_protection?: string | null;
  physical_or_chemical?: string | null;
  Pros?: string | null;
  Cons?: string | null;
  Comment?: string | null;
}

/** One reason for a score: how it is worded, the positions of the ingredients behind it, and its text key. */
export type ExplanationTuple = [wording: 'Sg' | 'Pl', positions: number[], reason: string];

/** The reasons by score key: a concern, a skin type, or the name of a base score. */
export type ExplanationMap = Record<string, { positive?: ExplanationTuple[]; negative?: ExplanationTuple[] }>;

export interface PersonalScore {
  baseIngredients?: ExplanationMap | null;
  skinTypeIngredients?: ExplanationMap | null;
  skinConcernsIngredients?: ExplanationMap | null;
  /** The product is good or bad for a concern whose number is above 0. */
  skinConcernsSplit?: { positive?: Record<string, number>; negative?: Record<string, number> } | null;
}

/** The ingredient analysis of a product. Positions count from 0 in `ingredients_normalized`. */
export interface ProductDetails extends Partial<
  Record<(typeof tagIngredientLists)[number], number[] | null>
> {
  id: number;
  index?: string | null;
  /** The names as printed on the label, parallel to `ingredients_normalized`. */
  ingredients?: string[] | null;
  ingredients_normalized?: string[] | null;
  /** The levels of allergens, fragrance and preservatives: -1 unknown, 0 none, 1 low, 2 medium, 3 high. */
  lvl_allergen?: number | null;
  lvl_fragrance?: number | null;
  lvl_preservative?: number | null;
  /** Facts about surfactants, by their positions. */
  surfactant_ingredients_information?: Record<string, SurfactantInformation> | null;
  /** Facts about UV filters, by their positions. */
  uv_filter_ingredients_information?: Record<string, UvFilterInformation> | null;
  personal_score?: PersonalScore | null;
  /** A number for each ingredient: above 0 good, -2 questionable, below -2 bad, anything else neutral. */
  ingredient_qualities?: number[] | null;
  positive_ingredients?: number[] | null;
  questionable_ingredients?: number[] | null;
  negative_ingredients?: number[] | null;
  /** Facts about noteworthy ingredients, by their normalized names. */
  noteworthy_ingredients?: Record<string, unknown> | null;
  buy_now_link?: string | null;
  cover_img?: string | null;
  mini_description_en?: string | null;
  mini_description_es?: string | null;
  mini_description_de?: string | null;
}
