import type { ProductScores } from '../catalogueProduct';
import { pickFields } from '../pickFields';
import { skin_concerns, skinTypes } from '../skin/skinModel';

const scoredFields = [...skin_concerns, ...skinTypes, 'sub_group'] as const;

/** Only what a product is judged by, always in the same order: the order decides between equal values. */
export const scoringView = (product: object): ProductScores => pickFields(product, scoredFields);
