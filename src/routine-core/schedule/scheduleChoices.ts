import type { IconName } from '@/design-system/kit/useIconPath';
import { routineStepsAssets } from '@/product-cards/routineStepsAssets';
import { routineSteps } from '@/product-knowledge/routine-steps/routineSteps';
import type { ProductSchedule } from '@/server-access/endpoints/routines';

/** The type of product that each step has unless the user chooses another. */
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

/** The props of a control in the schedule's editor. */
export interface ScheduleSetting {
  schedule: ProductSchedule;
  update: (change: Partial<ProductSchedule>) => void;
}

/** Changes the step. The type of product is reset, unless the new step has only one. */
export function stepChange(category: string): Partial<ProductSchedule> {
  const step = routineSteps.find((one) => one.category === category);
  const only = step?.data.length === 1 ? step.data[0]!.step : null;
  return { step: category, sub_step: only, evaluation_step: step?.evaluation_step ?? null };
}

/** Changes the frequency. Its details are reset, since an interval or week days would mean something else now. */
export const frequencyChange = (freq: ProductSchedule['freq']): Partial<ProductSchedule> => ({
  freq,
  isRotationProduct: freq === 'rotation',
  rotation_products: null,
  weekDays: null,
  interval: null,
  interval_unit: null,
  offset: null,
});

/** Whether a product that takes turns has a partner yet. */
export const hasValidRotationSelection = ({ freq, rotation_products }: ProductSchedule): boolean =>
  freq !== 'rotation' || !!rotation_products?.length;
