import { ingredientClassKeys } from '@/product-knowledge/ingredients/ingredientClasses';
import type { Care } from '@/product-knowledge/productWarning';
import { classesToAvoid } from '@/product-search/searchCare';

import { type TemplateStep, withOwnNames } from './routineTemplate';

type Substitute = Pick<TemplateStep, 'title' | 'schedule' | 'named'> & { classes?: readonly string[] };

const everyDay = { freq: 'daily', am: true, pm: true } as const;

/** Steps that can replace one whose ingredient isn't for everybody; the app has labels for their titles. */
const substitutes: Readonly<Record<string, readonly Substitute[]>> = {
  cleanser: [{ title: 'Gentle cleanser' }],
  moisturizer: [{ title: 'Moisturizer' }],
  serum: [
    {
      title: 'Niacinamide serum',
      classes: ['Niacinamide'],
      named: ['Niacinamide'],
      schedule: { ...everyDay, am: false },
    },
    {
      title: 'Vitamin C serum',
      classes: ['Vitamin C'],
      named: ['Vitamin'],
      schedule: { ...everyDay, pm: false },
    },
    {
      title: 'Hyaluronic Acid serum',
      classes: ['Hyaluronic Acid'],
      named: ['Hyaluronic'],
      schedule: { ...everyDay, pm: false },
    },
    {
      title: 'Calming Serum',
      classes: ['Centella Asiatica', 'Allantoin', 'Licorice Extract', 'Vitamin_B5'],
      schedule: everyDay,
    },
  ],
};

const keysOf = (classes: readonly string[] = []) => classes.flatMap(ingredientClassKeys);

/** In place of a retinoid, vitamin C is offered first, since its effect comes nearest. */
function substitutesFor({ step, filter }: TemplateStep): readonly Substitute[] {
  const all = substitutes[step ?? ''] ?? [];
  const isRetinoid = keysOf(filter.ingredient_filter).some((key) => key.startsWith('Vitamin_A'));
  return isRetinoid ? all.toSorted((one, other) => vitaminCFirst(one) - vitaminCFirst(other)) : all;
}

const vitaminCFirst = ({ classes }: Substitute) => (classes?.includes('Vitamin C') ? 0 : 1);

/**
 * A template's steps for one user. A step about ingredients that the user should avoid is replaced, not left empty:
 * during pregnancy nobody is shown a "Retinol serum".
 */
export function stepsWithCare(steps: readonly TemplateStep[], care: Care): TemplateStep[] {
  const avoided = classesToAvoid(care);
  const isOut = (name: string) => keysOf([name]).some((key) => avoided.has(key));
  const taken = new Set(steps.map(({ title }) => title));
  const changed = steps.map((step) => {
    const wanted = step.filter.ingredient_filter ?? [];
    const allowed = wanted.filter((name) => !isOut(name));
    if (allowed.length === wanted.length) return step;
    if (allowed.length > 0) return { ...step, filter: { ...step.filter, ingredient_filter: allowed } };

    const fitting = substitutesFor(step).filter(
      ({ classes }) => !keysOf(classes).some((key) => avoided.has(key)),
    );
    const substitute = fitting.find(({ title }) => !taken.has(title)) ?? fitting[0];
    if (!substitute) return step;
    taken.add(substitute.title);
    return {
      ...step,
      title: substitute.title,
      label: substitute.title,
      named: substitute.named,
      schedule: substitute.schedule ?? step.schedule,
      filter: {
        ...step.filter,
        ingredient_filter: substitute.classes ?? [],
        // The replaced step was for a few evenings a week, the new one is for every day: strong ingredients are left
        // out.
        exclude_ingredient_filter: [
          'AHA',
          'Salicylic Acid',
          'Retinal/Retinol',
          'Vitamin A/Retinol Derivatives',
          'Dibenzoyl Peroxide',
        ],
        sub_group: step.filter.sub_group?.filter((kind) => !kind.includes('peeling')),
      },
    };
  });
  return withOwnNames(changed);
}
