import { routine_step_advice, routineSteps, type RoutineStep } from './routineSteps';

/** The sub-step at which a product of a catalogue sub-group is used. */
export const subGroupToSubStepMap: Readonly<Record<string, string>> = {
  'gel cleanser': 'cleanser',
  'foam cleanser': 'cleanser',
  'cream cleanser': 'cleanser',
  'face wash': 'cleanser',
  'oil cleanser': 'oil_cleanser',
  'cleansing wipes': 'cleanser',
  'cleansing bar': 'cleanser',
  'micellar water': 'micellar_water',
  'makeup remover': 'makeup_remover',
  'moisturizing gel': 'moisturizer',
  'moisturizing lotion': 'moisturizer',
  'day cream': 'moisturizer',
  'day cream spf': 'moisturizer',
  'night cream': 'moisturizer',
  'face balm and butter': 'moisturizer',
  'eye cream': 'eye_cream',
  toner: 'toner',
  scrub: 'physical_exfoliant',
  'peeling exfoliator': 'chemical_exfoliant',
  serum: 'serum',
  treatment: 'serum',
  'treatment mask': 'treatment_mask',
  'cleansing and peeling mask': 'clay_mask',
  'sheet mask': 'sheet_mask',
  'clay and mud mask': 'clay_mask',
  'bb and cc cream': 'moisturizer',
  concealer: 'moisturizer',
  foundation: 'moisturizer',
  'sun protection': 'sunscreen',
  'face oil': 'facial_oil',
};

/** Products with sun filters, which do nothing at night. */
export const isSunCare = (sub_group: string | null | undefined): boolean =>
  sub_group === 'sun protection' || sub_group === 'day cream spf';

const makeUp: readonly string[] = ['foundation', 'concealer', 'bb and cc cream'];

/** Make-up shares a step with creams, but is used differently: over the sunscreen, and not at night. */
export const isMakeUp = (sub_group: string | null | undefined): boolean => makeUp.includes(sub_group ?? '');

export const isForTheNight = (sub_group: string | null | undefined): boolean =>
  sub_group === 'night cream' || sub_group === 'treatment mask';

/** Cleansers that aren't applied like others of their step: a pea-sized amount makes no sense for wipes. */
const unlikeTheirStep: readonly string[] = ['cleansing wipes', 'cleansing bar'];

export const isUnlikeStep = (sub_group: string | null | undefined): boolean =>
  isMakeUp(sub_group) || unlikeTheirStep.includes(sub_group ?? '');

/** The text key of how to apply a product at its step. */
export const applicationAdvice = (
  subStep: string | null | undefined,
  sub_group: string | null | undefined,
): string | undefined =>
  isUnlikeStep(sub_group)
    ? 'routineGoals.comments.application.as_directed'
    : routine_step_advice[subStep ?? ''];

/** The step that holds a sub-step. */
export const findStepCategory = (subStep: string | null | undefined): RoutineStep | undefined =>
  routineSteps.find(({ data }) => data.some(({ step }) => step === subStep));

export interface RoutineStepPosition {
  routineStepIndex: number;
  dataIndex: number;
  step: string | null;
  sub_step: string | null;
  duration: number | null;
  wait_time: number | null;
}

/** Where in the step catalogue a product of a sub-group belongs; -1 and nulls when nowhere. */
export function findRoutineStepAndDataIndex(sub_group: string): RoutineStepPosition {
  const subStep = subGroupToSubStepMap[sub_group];
  const step = findStepCategory(subStep);
  const dataIndex = step?.data.findIndex((entry) => entry.step === subStep) ?? -1;
  const found = step?.data[dataIndex];
  return {
    routineStepIndex: step ? routineSteps.indexOf(step) : -1,
    dataIndex,
    step: step?.category ?? null,
    sub_step: found?.step ?? null,
    duration: found?.duration ?? null,
    wait_time: found?.wait_time ?? null,
  };
}

/** Cleansers are washed off before an acid in them can burn, so they may be used every day. */
export const isCleanser = (sub_group: string | null | undefined): boolean =>
  findRoutineStepAndDataIndex(sub_group ?? '').step === 'cleansing';
