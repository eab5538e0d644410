import type { EvaluationStep } from '../productCategories';

/** How much to apply, by the name that ends the text key `builder.explanation.amounts.`. */
export const amountEmojis = {
  pea_size: '🫛',
  almond_size: '🥜',
  cherry_size: '🍒',
  grape_size: '🍇',
  coin_size: '🪙',
  cotton_pad: '☁️',
  drops: '💧',
  teaspoon_size: '🥄',
  rice_grain: '🍚',
  dab: '👇',
  spritz: '😶‍🌫️',
  sheet_mask: '🧖‍♀️',
} as const;

export interface RoutineSubStep {
  step: string;
  /** Whether products of the step are usually used in the morning and in the evening. */
  am?: boolean;
  pm?: boolean;
  freq?: 'daily' | 'interval' | 'as_needed';
  interval?: number;
  interval_unit?: 'day' | 'week';
  /** False for products that are rinsed off. */
  leave_on?: boolean;
  amount_key?: string;
  amount_emoji?: string;
  description?: string;
  /** The text key of the instructions for applying the product. */
  advice?: string;
  /** Milliseconds that the application takes, and that the next step should wait. */
  duration?: number;
  wait_time?: number;
}

export interface RoutineStep {
  category: string;
  product_group?: string;
  /** The step under which the ingredient evaluation counts these products. */
  evaluation_step?: EvaluationStep;
  assetName: string;
  emoji: string;
  data: readonly RoutineSubStep[];
  description: string;
}

const howTo = (subStep: string) => `routinePlayer.howto.${subStep}`;
const describe = (step: string) => `builder.explanation.descriptions.${step}`;

const morning = { am: true, pm: false };
const evening = { am: false, pm: true };
const always = { am: true, pm: true };
const daily = { freq: 'daily' } as const;
const asNeeded = { freq: 'as_needed' } as const;
const every = (interval: number, interval_unit: 'day' | 'week') =>
  ({ freq: 'interval', interval, interval_unit }) as const;

function subStep(
  step: string,
  times: { am: boolean; pm: boolean },
  frequency: Pick<RoutineSubStep, 'freq' | 'interval' | 'interval_unit'>,
  amount: keyof typeof amountEmojis,
  duration: number,
  { wait_time = 0, leave_on = true } = {},
): RoutineSubStep {
  return {
    step,
    ...times,
    ...frequency,
    leave_on,
    amount_key: `builder.explanation.amounts.${amount}`,
    amount_emoji: amountEmojis[amount],
    description: describe(step),
    advice: howTo(step),
    duration,
    wait_time,
  };
}

const rinsedOff = { leave_on: false };

/** The steps of a routine in the order in which pickers offer them; lookups take the first that fits. */
export const routineSteps: readonly RoutineStep[] = [
  {
    category: 'cleansing',
    product_group: 'cleanser',
    evaluation_step: 'cleanser',
    assetName: 'bubbles',
    emoji: '🧼',
    data: [
      subStep('oil_cleanser', evening, daily, 'cherry_size', 60_000, rinsedOff),
      subStep('cleanser', always, daily, 'pea_size', 60_000, rinsedOff),
    ],
    description: describe('cleansing'),
  },
  {
    category: 'moisturizing',
    evaluation_step: 'moisturizer',
    assetName: 'drop',
    emoji: '💦',
    data: [
      subStep('moisturizer', always, daily, 'cherry_size', 45_000),
      subStep('facial_oil', always, daily, 'drops', 45_000, { wait_time: 60_000 }),
    ],
    description: describe('moisturizing'),
  },
  {
    category: 'protection',
    evaluation_step: 'moisturizer',
    assetName: 'shield',
    emoji: '🛡️',
    data: [subStep('sunscreen', morning, daily, 'teaspoon_size', 45_000)],
    description: describe('protection'),
  },
  {
    category: 'toning',
    evaluation_step: 'serum',
    assetName: 'rhombus',
    emoji: '☮️',
    data: [
      subStep('mist', always, daily, 'spritz', 30_000),
      subStep('toner', always, daily, 'cotton_pad', 30_000),
      subStep('essence', always, daily, 'drops', 35_000),
    ],
    description: describe('toning'),
  },
  {
    category: 'treatment',
    evaluation_step: 'serum',
    assetName: 'chemistry',
    emoji: '🧪',
    data: [
      subStep('serum', always, daily, 'drops', 40_000),
      subStep('ampoule', always, every(1, 'week'), 'drops', 40_000),
      subStep('spot_treatment', always, asNeeded, 'dab', 20_000),
    ],
    description: describe('treatment'),
  },
  {
    category: 'exfoliation',
    evaluation_step: 'serum',
    assetName: 'diamond',
    emoji: '💎',
    data: [
      subStep('physical_exfoliant', evening, every(1, 'week'), 'cherry_size', 45_000, rinsedOff),
      subStep('chemical_exfoliant', evening, every(3, 'day'), 'drops', 30_000),
    ],
    description: describe('exfoliation'),
  },
  {
    category: 'makeup_removal',
    evaluation_step: 'cleanser',
    assetName: 'disabled',
    emoji: '💦',
    data: [
      subStep('micellar_water', always, daily, 'cotton_pad', 45_000),
      subStep('makeup_remover', evening, daily, 'cotton_pad', 45_000, rinsedOff),
    ],
    description: describe('makeup_removal'),
  },
  {
    category: 'masks_packs',
    evaluation_step: 'serum',
    assetName: 'map',
    emoji: '🤿',
    data: [
      subStep('sheet_mask', evening, every(3, 'week'), 'sheet_mask', 30_000, { wait_time: 900_000 }),
      subStep('clay_mask', evening, every(2, 'week'), 'cherry_size', 60_000, {
        wait_time: 900_000,
        leave_on: false,
      }),
      subStep('sleeping_mask', evening, every(2, 'week'), 'grape_size', 45_000),
    ],
    description: describe('masks_packs'),
  },
  {
    category: 'eye_care',
    evaluation_step: 'moisturizer',
    assetName: 'show',
    emoji: '👀',
    data: [subStep('eye_cream', always, daily, 'rice_grain', 35_000)],
    description: describe('eye_care'),
  },
  {
    category: 'other',
    assetName: 'close',
    emoji: '🔦',
    data: [{ step: 'other' }],
    description: describe('other'),
  },
];

const subSteps = routineSteps.flatMap((step) => step.data);

export const washOffSteps = subSteps.filter(({ leave_on }) => leave_on === false).map(({ step }) => step);

/** The text keys of the instructions for each step, and for treatment masks, which have no step of their own. */
export const routine_step_advice: Readonly<Record<string, string>> = {
  ...Object.fromEntries(subSteps.flatMap(({ step, advice }) => (advice ? [[step, advice]] : []))),
  treatment_mask: howTo('treatment_mask'),
};
