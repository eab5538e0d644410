import type { IconName } from '@/design-system/kit/useIconPath';
import { routineStepsAssets } from '@/product-cards/routineStepsAssets';

/** What is used at a step unless the user says otherwise. */
export const routineStepToDefaultSubStepMap: Readonly<Record<string, string>> = {
  cleansing: 'cleanser',
  moisturizing: 'moisturizer',
  protection: 'sunscreen',
  toning: 'toner',
  treatment: 'serum',
  exfoliation: 'physical_exfoliant',
  makeup_removal: 'micellar_water',
  masks_packs: 'sheet_mask',
  eye_care: 'eye_cream',
  other: 'other',
};

/** From the evaluation step of a template to the step of a routine. */
export const routineEvaluationStepToStepDefaultMap: Readonly<Record<string, string>> = {
  cleanser: 'cleansing',
  moisturizer: 'moisturizing',
  protection: 'protection',
  serum: 'treatment',
};

/** How often a product can be used, in the order of the choice; the words stand under `builder.`. */
export const product_application_frequencies = [
  { value: 'daily', assetName: 'time' },
  { value: 'week_day', assetName: 'calendar' },
  { value: 'interval', assetName: 'loading' },
  { value: 'rotation', assetName: 'rotation' },
  { value: 'need', assetName: 'help' },
] as const satisfies readonly { value: string; assetName: IconName }[];

/** The icon of every choice in a schedule. */
export const routineBuilderAssetMapper: Readonly<Record<string, IconName>> = {
  ...Object.fromEntries(product_application_frequencies.map(({ value, assetName }) => [value, assetName])),
  am: 'time',
  pm: 'time',
  ...routineStepsAssets,
};
