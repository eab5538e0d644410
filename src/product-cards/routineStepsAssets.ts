import type { IconName } from '@/design-system/kit/useIconPath';
import { routineSteps } from '@/product-knowledge/routine-steps/routineSteps';

/** The icon of each step of a routine. */
export const routineStepsAssets: Readonly<Record<string, IconName>> = Object.fromEntries(
  routineSteps.map(({ category, assetName }) => [category, assetName as IconName]),
);
