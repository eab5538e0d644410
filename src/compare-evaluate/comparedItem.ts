import { t } from '@/language/t';
import {
  algorithmicGroupOf,
  exclusionCategories,
  isFaceCare,
} from '@/product-knowledge/match/algorithmicGroups';
import type { CatalogueProduct } from '@/product-knowledge/catalogueProduct';
import { concernsThresholds } from '@/product-knowledge/match/concernsThresholds';
import type { ProcessedIngredients } from '@/product-knowledge/ingredients/ingredientEffects';
import { isScanned } from '@/product-knowledge/isScanned';
import { isUnscored } from '@/product-knowledge/match/isUnscored';
import { matchScore, type PersonalMatchScore } from '@/product-knowledge/match/matchScore';
import { pictureFields } from '@/product-knowledge/pictureFields';
import { scoreValue } from '@/product-knowledge/match/scoreValue';
import type { SkinProfile } from '@/product-knowledge/skin/skinModel';
import type { CardWarning } from '@/product-knowledge/productWarning';
import type { ProductScan } from '@/server-access/endpoints/scans';
import { formatDateToShortTime } from '@/language/dates';

/** What enters a comparison: a product of the catalogue, a stored scan, or one that was just analysed. */
export type ComparedRecord = Partial<CatalogueProduct> &
  Pick<ProductScan, 'id'> &
  Partial<Pick<ProductScan, 'output' | 'front_photo' | 'createdAt'>> & {
    isScan?: boolean | null;
    is_scan?: boolean | null;
  };

/** A column of the comparison. */
export interface ComparedItem extends Partial<CatalogueProduct> {
  id: number;
  name: string;
  brand: string;
  isScan: boolean;
  overall: PersonalMatchScore | null;
  warning?: CardWarning;
  /** Every score by its name, 0 to 100; undefined where the product isn't judged. */
  scores: Readonly<Record<string, number | undefined>>;
  /** The user's skin concerns that the product addresses. */
  metConcerns: readonly string[];
  /** The effects of the product's ingredients on the skin. */
  goals: readonly string[];
}

export const isScanRecord = (record: ComparedRecord): boolean => Boolean(record.output) || isScanned(record);

/** Whether two records are the same one. The id alone doesn't tell: a product and a scan may share it. */
export const isSameItem = (
  one: Pick<ComparedRecord, 'id' | 'output' | 'isScan' | 'is_scan'>,
  other: Pick<ComparedRecord, 'id' | 'output' | 'isScan' | 'is_scan'>,
): boolean => one.id === other.id && isScanRecord(one) === isScanRecord(other);

/** The least score with which a product addresses a concern; for some kinds of products it is higher. */
const leastScore = 0.6;

const percent = (score: number) => Math.round(score * 100);

export function compareItem(
  record: ComparedRecord,
  profile: SkinProfile,
  effectsOf: (ingredients: readonly string[] | null | undefined) => ProcessedIngredients,
): ComparedItem {
  const isScan = isScanRecord(record);
  const { output, front_photo, createdAt, ...plain } = record;
  const product: Partial<CatalogueProduct> = output?.product_DB ?? plain;
  const group = algorithmicGroupOf(product.sub_group);
  const excluded = exclusionCategories[group]?.exclusion_concerns ?? [];
  const isJudged = (field: string) => {
    if (field.startsWith('concern_')) return isFaceCare(group) && !excluded.includes(field);
    // Scans that couldn't be judged come with the efficiency 0.
    return field !== 'efficiency' || product.base_score !== -1;
  };

  const scored = isUnscored(product) ? {} : product;
  const values = Object.entries(scored).flatMap(([field, value]): [string, number][] => {
    const score = scoreValue(value);
    return score === undefined || !isJudged(field) ? [] : [[field, score]];
  });
  const scoreOf = new Map(values);
  const addresses = (concern: string) =>
    (scoreOf.get(concern) ?? 0) >
    Math.max(concernsThresholds[group]?.skinConcerns[concern]?.[1] ?? leastScore, leastScore);

  return {
    ...product,
    ...(front_photo && !product.image_thumbnail_link && pictureFields(front_photo)),
    id: record.id,
    name: record.name || (createdAt && formatDateToShortTime(createdAt)) || t('controls.nameOfScan'),
    brand: record.brand || t('controls.addBrand'),
    isScan,
    overall: matchScore(product, profile),
    scores: Object.fromEntries(values.map(([field, score]) => [field, percent(score)])),
    metConcerns: (profile.skinConcerns ?? []).filter(addresses),
    goals: Object.keys(effectsOf(product.ingredients_normalized).ingredientsGoals ?? {}),
  };
}
