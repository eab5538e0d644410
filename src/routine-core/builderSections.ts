import { displayProductsWithRotationsOrdered } from './schedule/rotations';
import type { RoutineProduct } from './store/routineProduct';

/** Products of one step that follow each other; a step that another one interrupts has several sections. */
export interface BuilderSection {
  /** The step, which ends the text key `builder.steps.…`, or `unlinked`. */
  title: string;
  /** The products, with the number to show as their `orderNumber`. */
  data: RoutineProduct[];
}

export const unlinked = '_abandoned_rotations';

/** Products that the order lacks come last, and all have the last number of the routine. */
export function createSections(shown: readonly RoutineProduct[], order: readonly number[]): BuilderSection[] {
  const places = new Map(order.map((id, place) => [id, place]));
  const ordered = shown
    .filter(({ id }) => places.has(id))
    .sort((one, other) => places.get(one.id)! - places.get(other.id)!);
  const unordered = shown.filter(({ id }) => !places.has(id));

  const sections: BuilderSection[] = [];
  for (const [place, product] of [...ordered, ...unordered].entries()) {
    const title = product.schedule.step || 'uncategorized';
    // Numbers the products as listed: the routine's order also counts those that are shown beside their partners.
    const numbered = { ...product, orderNumber: place < ordered.length ? place + 1 : shown.length };
    const current = sections.at(-1);
    if (current?.title === title) current.data.push(numbered);
    else sections.push({ title, data: [numbered] });
  }
  return sections;
}

/**
 * Products whose main product has left the routine, or has no turns for them any more. They are due on no day, and only
 * here can they be found and changed.
 */
function withoutMainProduct(
  products: readonly RoutineProduct[],
  shown: readonly RoutineProduct[],
): RoutineProduct[] {
  const found = new Set(shown.flatMap(({ id, rotation_product }) => [id, rotation_product?.id]));
  return products.filter(({ id }) => !found.has(id));
}

/** The whole routine as its builder lists it. */
export function builderSections(
  products: readonly RoutineProduct[],
  order: readonly number[],
): BuilderSection[] {
  const shown = displayProductsWithRotationsOrdered(products, order);
  const sections = createSections(shown, order);
  const abandoned = withoutMainProduct(products, shown).map((product, place) => ({
    ...product,
    orderNumber: shown.length + place + 1,
  }));
  return abandoned.length > 0 ? [...sections, { title: unlinked, data: abandoned }] : sections;
}

export const essentialSteps = ['cleanser', 'moisturizer', 'sunscreen'] as const;

/** For each essential step, whether the routine has a product. */
export const minimalRoutine = (products: readonly RoutineProduct[]) =>
  Object.fromEntries(
    essentialSteps.map((step) => [step, products.some(({ schedule }) => schedule.sub_step === step)]),
  ) as Record<(typeof essentialSteps)[number], boolean>;
