import type { SearchHit } from './queries';

type FillStep = (product: SearchHit, step: string, schedule: unknown, concerns: readonly string[]) => void;

/**
 * Fills a step of a routine template with the product tapped in a search; set by the templates to avoid an import
 * cycle.
 */
export const templateStep: { fill?: FillStep } = {};
