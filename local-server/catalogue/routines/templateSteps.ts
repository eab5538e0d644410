import { skinTypes } from '@/product-knowledge/skin/skinModel';

/** The product search for a step of a routine template. The titles of steps have texts in the app. */
export interface StepSearch {
  step: 'cleanser' | 'moisturizer' | 'serum';
  sub_group: readonly string[];
  ingredient_filter?: readonly string[];
  exclude_ingredient_filter?: readonly string[];
  consistency?: readonly string[];
}

const washes = ['gel cleanser', 'foam cleanser', 'cream cleanser', 'face wash'];
const serums = ['serum', 'treatment', 'toner'];
const light = ['moisturizing gel', 'moisturizing lotion', 'day cream'];
const heavy = ['day cream', 'night cream', 'face balm and butter', 'moisturizing lotion'];
const calming = ['Centella Asiatica', 'Allantoin', 'Licorice Extract', 'Chamomile', 'Vitamin_B5'];

/** Strong ingredients, of which one an evening is enough: other steps exclude products with them. */
const strong = [
  'AHA',
  'Salicylic Acid',
  'Retinal/Retinol',
  'Vitamin A/Retinol Derivatives',
  'Dibenzoyl Peroxide',
  'Ascorbic Acid',
];

interface NamedActive {
  classes: readonly string[];
  /** Words in product names that show that the ingredient is a main one, and not a trace. */
  names: readonly string[];
}

/** Active ingredients, by the word for them in the titles of steps. */
const namedActives: Readonly<Record<string, NamedActive>> = {
  Ceramide: { classes: ['Ceramide'], names: ['Ceramide'] },
  Niacinamide: { classes: ['Niacinamide'], names: ['Niacinamide'] },
  'Vitamin E': { classes: ['Vitamin E'], names: ['Vitamin'] },
  'Vitamin C': { classes: ['Vitamin C'], names: ['Vitamin'] },
  Retinol: {
    classes: ['Retinal/Retinol', 'Vitamin A/Retinol Derivatives', 'Bakuchiol'],
    names: ['Retinol', 'Retinal', 'Retinoid'],
  },
  'Hyaluronic Acid': { classes: ['Hyaluronic Acid'], names: ['Hyaluronic'] },
  'Glycolic Acid': { classes: ['AHA'], names: ['Glycolic'] },
  'plant-based BHA': { classes: ['Plant_based_BHA', 'BHA'], names: ['Willow'] },
  BHA: { classes: ['BHA'], names: ['Salicylic', 'BHA'] },
  PHA: { classes: ['PHA'], names: ['PHA', 'Gluconolactone'] },
};

const activeOf = (title: string): NamedActive | undefined =>
  namedActives[Object.keys(namedActives).find((word) => title.includes(word)) ?? ''];

function kindsFor(title: string): Pick<StepSearch, 'step' | 'sub_group'> {
  if (/oil cleanser/i.test(title)) return { step: 'cleanser', sub_group: ['oil cleanser', 'cream cleanser'] };
  if (/cleanser/i.test(title)) return { step: 'cleanser', sub_group: washes };
  if (title === 'Sunscreen') return { step: 'moisturizer', sub_group: ['sun protection', 'day cream spf'] };
  if (/moisturizer/i.test(title)) {
    const all = [...new Set([...light, ...heavy])];
    const sub_group = /^light/i.test(title) ? light : /^heavy/i.test(title) ? heavy : all;
    return { step: 'moisturizer', sub_group };
  }
  const isAcid = /BHA|PHA|Glycolic/.test(title);
  return { step: 'serum', sub_group: isAcid ? [...serums, 'peeling exfoliator'] : serums };
}

function searchOfStep(title: string): StepSearch {
  if (title === 'Sunscreen') return kindsFor(title);
  return {
    ...kindsFor(title),
    ingredient_filter: activeOf(title)?.classes ?? (/calming/i.test(title) ? calming : undefined),
    // An ingredient that the step asks for is still found, although it is listed here.
    exclude_ingredient_filter: strong,
  };
}

const dimensionKeys = [
  'dimension_sensitivity',
  'dimension_acne_proneness',
  'dimension_elasticity',
  'dimension_tone',
  'dimension_texture',
] as const;
type Dimensions = Record<(typeof dimensionKeys)[number], boolean>;

const complexities = ['simple', 'intermediate', 'advanced', 'ultra'] as const;

const concernsOf: Readonly<Record<keyof Dimensions, readonly string[]>> = {
  dimension_sensitivity: ['concern_sensitive_skin'],
  dimension_acne_proneness: ['concern_mild_acne'],
  dimension_elasticity: ['concern_fine_lines'],
  dimension_tone: ['concern_hyperpigmentation'],
  dimension_texture: ['concern_uneven_texture'],
};

function concernsFor(dimensions: Dimensions): string[] {
  const concerns = dimensionKeys.flatMap((key) => (dimensions[key] ? concernsOf[key] : []));
  if (!dimensions.dimension_sensitivity) return concerns;
  // For sensitive skin, smoothing isn't required, because hardly any sunscreen does it without irritating.
  return concerns.map((concern) => (concern === 'concern_uneven_texture' ? 'concern_pores' : concern));
}

const daily = { freq: 'daily' };
const twiceAWeek = { freq: 'week_day', weekDays: ['tue', 'fri'] };
const twoOtherEvenings = { freq: 'week_day', weekDays: ['mon', 'thu'] };
const morning = { am: true, pm: false };
const evening = { am: false, pm: true };

interface PlannedStep {
  title: string;
  when: object;
  optional?: true;
}

/** Creates a routine template for every combination of skin type and concerns, at four levels of effort. */
export function createRoutineTemplates() {
  let id = 0;
  return skinTypes.flatMap((skin_type) =>
    Array.from({ length: 2 ** dimensionKeys.length }, (_, bits) => {
      const dimensions = Object.fromEntries(
        dimensionKeys.map((key, at) => [key, (bits & (1 << at)) !== 0]),
      ) as Dimensions;
      return complexities.map((complexity) => {
        id += 1;
        return {
          id,
          skin_type,
          ...dimensions,
          complexity,
          concerns: concernsFor(dimensions),
          product_filter: planRoutine(skin_type, dimensions, complexity).map(({ title, when, optional }) => {
            const { step, ...filter } = searchOfStep(title);
            const tracking_props = {
              duration: step === 'cleanser' ? 60_000 : 30_000,
              wait_time: 0,
              exclude: false,
            };
            return {
              step,
              title,
              label: title,
              filter,
              named: activeOf(title)?.names,
              optional: optional ?? false,
              schedule: when,
              tracking_props,
            };
          }),
        };
      });
    }).flat(),
  );
}

function planRoutine(
  skin_type: (typeof skinTypes)[number],
  dimensions: Dimensions,
  complexity: (typeof complexities)[number],
): PlannedStep[] {
  const isSensitive = dimensions.dimension_sensitivity;
  const isOily = skin_type === 'oily' || skin_type === 'combination';
  // Dry skin gets the same gentle products as sensitive skin.
  const isDelicate = isSensitive || skin_type === 'dry';
  const treatments = treatmentsFor(dimensions, isDelicate);
  // An acid cleanser is only for simple routines: an acid serum does more, and both together are too much.
  const isWashStrong = complexity === 'simple' && dimensions.dimension_acne_proneness && !isDelicate;
  const weight = isOily ? 'Light ' : skin_type === 'dry' ? 'Heavy ' : '';
  const wash: PlannedStep = {
    title: isDelicate ? 'Gentle cleanser' : isWashStrong ? 'BHA cleanser' : 'Cleanser',
    when: { ...daily, am: !isWashStrong, pm: true },
  };
  const cream: PlannedStep = {
    title: isSensitive
      ? `${weight}Calming Moisturizer${isOily ? ' with Niacinamide' : ' with Ceramide'}`
      : isOily
        ? 'Light Moisturizer with Niacinamide'
        : skin_type === 'dry'
          ? 'Heavy Moisturizer with Ceramide'
          : 'Hyaluronic Acid moisturizer',
    when: { ...daily, am: true, pm: true },
  };
  const sunscreen: PlannedStep = { title: 'Sunscreen', when: { ...daily, ...morning } };
  const oil: PlannedStep = { title: 'Oil cleanser', when: { ...daily, ...evening }, optional: true };
  const [first, second, third] = treatments;

  switch (complexity) {
    case 'simple':
      return [wash, cream, sunscreen];
    case 'intermediate':
      return [wash, first!, cream, sunscreen];
    case 'advanced':
      return [oil, wash, first!, second!, cream, sunscreen];
    case 'ultra':
      return [oil, wash, first!, second!, { ...third!, optional: true }, cream, sunscreen];
  }
}

const isStrong = (title: string) => /^(BHA|Retinol|Glycolic)/.test(title);

/** Chooses three treatments: those for the user's concerns first, then those that suit everybody. */
function treatmentsFor(dimensions: Dimensions, isDelicate: boolean): PlannedStep[] {
  const steps: PlannedStep[] = [];
  const add = (title: string, when: object) => {
    if (steps.some((step) => step.title === title)) return;
    const strongBefore = isStrong(title) ? steps.filter((step) => isStrong(step.title)).length : 0;
    // At most two strong treatments: they take four evenings a week, and the skin needs the others to recover.
    if (strongBefore > 1) return;
    // A second strong treatment is optional, because the skin should get used to one at a time.
    steps.push({ title, when, ...(strongBefore > 0 && { optional: true }) });
  };
  if (dimensions.dimension_acne_proneness) {
    add(isDelicate ? 'Serum with plant-based BHA' : 'BHA serum', { ...twoOtherEvenings, ...evening });
  }
  if (dimensions.dimension_elasticity && !dimensions.dimension_sensitivity)
    add('Retinol serum', { ...twiceAWeek, ...evening });
  if (dimensions.dimension_tone) add('Vitamin C serum', { ...daily, ...morning });
  if (dimensions.dimension_texture) {
    add(isDelicate ? 'PHA Serum' : 'Glycolic Acid serum', {
      freq: 'week_day',
      weekDays: ['wed', 'sun'],
      ...evening,
    });
  }
  if (dimensions.dimension_sensitivity) add('Calming Serum', { ...daily, am: true, pm: true });
  add('Hyaluronic Acid serum', { ...daily, ...morning });
  add('Niacinamide serum', { ...daily, ...evening });
  add('Vitamin C and E serum', { ...daily, ...morning });
  return steps.slice(0, 3);
}
