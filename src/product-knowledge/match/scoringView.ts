import type { ProductScores } from '../catalogueProduct';
import { pickFields } from '../pickFields';
import { skin_concerns, skinTypes } from '../skin/skinModel';

const scoredFields = [...skin_concerns, ...skinTypes, 'sub_group'] as const;

/** The fields that a product is judged by, in a fixed order, because ties are decided by the order of the keys. */
export const scoringView = (product: object): ProductScores => pickFields(product, scoredFields);
