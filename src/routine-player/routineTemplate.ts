import { calculateConcernSegments } from '@/product-knowledge/skin/skinDimensions';
import {
  type ConcernDimension,
  type ConcernKey,
  type SkinProfile,
  skin_dimensions_DB_unique,
} from '@/product-knowledge/skin/skinModel';
import type { SearchFiltersInput } from '@/product-search/filters/searchFilters';
import { readSchedule } from '@/routine-core/schedule/readSchedule';
import {
  routineEvaluationStepToStepDefaultMap,
  routineStepToDefaultSubStepMap,
} from '@/routine-core/schedule/scheduleChoices';
import type { ProductSchedule, TrackingProps } from '@/server-access/endpoints/routines';
import { isRecord } from '@/server-access/isRecord';

/** How much effort a routine takes, from the least to the most. */
export const complexities = ['simple', 'intermediate', 'advanced', 'ultra'] as const;
export type Complexity = (typeof complexities)[number];

/** One product that a template asks for. */
export interface TemplateStep {
  /** How the step counts when the routine is evaluated. */
  step?: string;
  /** The key of its label, and of its explanation. */
  title: string;
  /** Names the step in place of `step`, which several steps of a template can share. */
  label?: string;
  filter: SearchFiltersInput;
  /** Words in the names of products that are made for just this step. */
  named?: readonly string[];
  optional?: boolean;
  schedule?: Partial<ProductSchedule>;
  tracking_props?: TrackingProps;
}

export type DimensionFlags = Record<ConcernDimension, boolean>;

/** A ready-made routine for a kind of skin. */
export interface RoutineTemplateRecord extends Partial<DimensionFlags> {
  id: number;
  skin_type?: string;
  complexity?: string;
  concerns: string[];
  /** The steps in the order of their use. */
  product_filter: TemplateStep[];
}

/** Which templates to ask the server for; flags without a value don't restrict them. */
export type TemplateFilters = Partial<DimensionFlags> & { skin_type?: string };

export interface TemplateCollection {
  key: string;
  /** The end of the keys of the collection's texts. */
  title: string;
  filters: TemplateFilters;
}

/** A collection with its templates. */
export interface TemplateSection extends Omit<TemplateCollection, 'filters'> {
  data: RoutineTemplateRecord[];
}

const text = (value: unknown) => (typeof value === 'string' && value !== '' ? value : undefined);

const texts = (value: unknown) =>
  Array.isArray(value) ? value.filter((item) => typeof item === 'string') : [];

function readStep(stored: unknown): TemplateStep[] {
  if (!isRecord(stored)) return [];
  const step = text(stored.step);
  const title = text(stored.title) ?? text(stored.label) ?? step;
  if (!title) return [];
  return [
    {
      step,
      title,
      label: text(stored.label),
      filter: isRecord(stored.filter) ? stored.filter : {},
      named: texts(stored.named),
      optional: typeof stored.optional === 'boolean' ? stored.optional : undefined,
      schedule: isRecord(stored.schedule) ? stored.schedule : undefined,
      tracking_props: isRecord(stored.tracking_props)
        ? (stored.tracking_props as unknown as TrackingProps)
        : undefined,
    },
  ];
}

/** The name that identifies a step in a template: picked products belong to it by name, not by position. */
export const getStepName = ({ label, step }: Pick<TemplateStep, 'label' | 'step'>): string =>
  label || step || '';

/**
 * Gives each step a name of its own: two of one name would share a product, and the routine would never be complete.
 */
export function withOwnNames(steps: readonly TemplateStep[]): TemplateStep[] {
  const names = new Set<string>();
  return steps.map((step, index) => {
    const name =
      [getStepName(step), step.title].find((one) => one && !names.has(one)) ?? `${step.title} ${index}`;
    names.add(name);
    return name === getStepName(step) ? step : { ...step, label: name };
  });
}

/** A template as the server sends it, or as a screen was opened with; steps that nobody could name are left out. */
export function readTemplate(stored: unknown): RoutineTemplateRecord | undefined {
  if (!isRecord(stored) || typeof stored.id !== 'number') return undefined;
  const { concerns, product_filter } = stored;
  return {
    ...stored,
    id: stored.id,
    concerns: texts(concerns),
    product_filter: Array.isArray(product_filter) ? withOwnNames(product_filter.flatMap(readStep)) : [],
  };
}

export const readTemplates = (stored: unknown): RoutineTemplateRecord[] =>
  Array.isArray(stored) ? stored.flatMap((template) => readTemplate(template) ?? []) : [];

export function getComplexityEmoji(complexity: string | undefined): string {
  switch (complexity) {
    case 'simple':
      return '🌱';
    case 'intermediate':
      return '🌿';
    case 'advanced':
      return '💪';
    default:
      return '🪄';
  }
}

/** Which templates suit a user's concerns; all flags are undefined while the concerns are unknown. */
export function createUserFilters({
  skinConcerns,
}: Pick<SkinProfile, 'skinConcerns'>): Partial<DimensionFlags> {
  const touched = calculateConcernSegments(skinConcerns);
  return {
    dimension_sensitivity: touched.has_sensitivity,
    dimension_acne_proneness: touched.has_acne,
    dimension_elasticity: touched.has_aging_concerns,
    dimension_tone: touched.has_tone_concerns,
    dimension_texture: touched.has_texture_concerns,
  };
}

const noDimension: DimensionFlags = {
  dimension_sensitivity: false,
  dimension_acne_proneness: false,
  dimension_elasticity: false,
  dimension_tone: false,
  dimension_texture: false,
};

const forDimension = (key: string, dimension: ConcernDimension): TemplateCollection => ({
  key,
  title: key,
  filters: { skin_type: 'normal', ...noDimension, [dimension]: true },
});

/** The collections that everybody is shown, one for each dimension of the skin. */
export const routineTemplateDimensions = [
  forDimension('acne', 'dimension_acne_proneness'),
  forDimension('elasticity', 'dimension_elasticity'),
  forDimension('tone', 'dimension_tone'),
  forDimension('texture', 'dimension_texture'),
  forDimension('sensitivity', 'dimension_sensitivity'),
] as const;

/** The collections for a person: their own first. Nobody with sensitive skin is offered what irritates it. */
export function templateCollections(person: SkinProfile): TemplateCollection[] {
  const own = createUserFilters(person);
  const skin_type = person.skinType || 'normal';
  const isSensitive = own.dimension_sensitivity ?? false;
  const clogs = person.skinConcerns?.includes('concern_pores') ?? false;
  const ownFilters = {
    skin_type,
    ...own,
    dimension_sensitivity: isSensitive,
    dimension_acne_proneness: clogs || own.dimension_acne_proneness === true,
  };
  return [
    { key: 'user', title: 'yourTemplates', filters: ownFilters },
    ...routineTemplateDimensions.map(({ filters, ...collection }) => ({
      ...collection,
      filters: {
        ...filters,
        skin_type,
        dimension_sensitivity: isSensitive || filters.dimension_sensitivity === true,
      },
    })),
  ];
}

/**
 * The templates made for a user's own skin. An unknown skin type counts as normal, since the server would send all
 * templates without one.
 */
export const yourTemplates = ({ skinType, skinConcerns }: SkinProfile): TemplateCollection => ({
  key: 'user',
  title: 'yourTemplates',
  filters: { skin_type: skinType || 'normal', ...createUserFilters({ skinConcerns: skinConcerns ?? [] }) },
});

/** The concerns that a template targets for a user: the weightiest one of each dimension that the template is for. */
export function extra_concern_filter(
  template: RoutineTemplateRecord | null | undefined,
  concerns: readonly string[] | null | undefined,
): ConcernKey[] {
  return Object.entries(template ?? {}).flatMap(([field, value]) => {
    if (value !== true || !(field in skin_dimensions_DB_unique)) return [];
    const ofDimension: readonly ConcernKey[] = skin_dimensions_DB_unique[field as ConcernDimension];
    return ofDimension.find((concern) => concerns?.includes(concern)) ?? [];
  });
}

/** The schedule of a product that is picked for a template's step. */
export function reconstructScheduleFromRoutineTemplate({
  step,
  filter,
  schedule,
  tracking_props,
}: TemplateStep): ProductSchedule {
  const isSunscreen = Array.isArray(filter.sub_group) && filter.sub_group.includes('sun protection');
  const routineStep = isSunscreen ? 'protection' : routineEvaluationStepToStepDefaultMap[step ?? ''];
  const planned = readSchedule(schedule);
  return {
    ...planned,
    tracking_props: { ...planned.tracking_props, ...tracking_props },
    step: routineStep ?? null,
    sub_step: routineStepToDefaultSubStepMap[routineStep ?? ''] ?? null,
    evaluation_step: step ?? null,
  };
}
