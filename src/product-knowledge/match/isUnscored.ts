import type { ProductScores } from '../catalogueProduct';
import { skinTypes } from '../skin/skinModel';

/** The server scores nothing whose label it can't read, and nothing that only a doctor should choose. */
export const isUnscored = (product: ProductScores): boolean =>
  skinTypes.every((skinType) => product[skinType] === null);
