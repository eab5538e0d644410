import type { SearchHit } from './queries';

type FillStep = (product: SearchHit, step: string, schedule: unknown, concerns: readonly string[]) => void;

/** What happens to a product that is tapped for a step: the routine templates, which open such a search, say it here. */
export const templateStep: { fill?: FillStep } = {};
