import { useMemo } from 'react';

import { useTranslate } from '@/language/useTranslate';
import type { PickerItem as Item } from '@/design-system/fields/pickerSelection';
import { PickerItem } from '@/product-cards/PickerItem';
import { routineStepsAssets } from '@/product-cards/routineStepsAssets';
import { routineSteps } from '@/product-knowledge/routine-steps/routineSteps';

interface Choice {
  value: string;
  /** The step whose icon stands beside the choice. */
  category: string;
  description?: string;
}

function useItems(choices: readonly Choice[] | undefined): Item<string>[] | undefined {
  const t = useTranslate();
  return useMemo(
    () =>
      choices?.map(({ value, category, description }) => {
        const label = t(`builder.steps.${value}`);
        return {
          value,
          label,
          renderItem: ({ isSelected }) => (
            <PickerItem assetName={routineStepsAssets[category]} {...{ label, description, isSelected }} />
          ),
        };
      }),
    [choices, t],
  );
}

const steps = routineSteps.map(({ category, description }) => ({ value: category, category, description }));
const subSteps = new Map(
  routineSteps.map(({ category, data }) => [
    category,
    data.map(({ step, description }) => ({ value: step, category, description })),
  ]),
);

export const useRenderRoutineSteps = () => useItems(steps)!;

/** The types of products that a step can have; undefined for an unknown step. */
export const useRenderRoutineSubSteps = (step: string | null | undefined) =>
  useItems(subSteps.get(step ?? ''));
