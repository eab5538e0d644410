import type { ProductScores } from '../catalogueProduct';
import { skinTypes } from '../skin/skinModel';

/** Whether a product has no scores: the server gives none if it can't read the label, or if a doctor should choose. */
export const isUnscored = (product: ProductScores): boolean =>
  skinTypes.every((skinType) => product[skinType] === null);
