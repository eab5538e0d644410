import { sortDictByVal } from '@/server-access/listsAndMaps';

/** Concern keys with a score from 0 to 1: a map, or pairs in the order in which they are to be shown. */
export type ConcernScores = Readonly<Record<string, number>> | readonly (readonly [string, number])[];

const mostShown = 4;
const goodScore = 0.8;

/** The concerns that a product is really good against, best first. */
export function bestConcerns(scores: ConcernScores | null | undefined): (readonly [string, number])[] {
  if (!scores) return [];
  const pairs = Array.isArray(scores) ? scores : sortDictByVal(scores as Record<string, number>);
  return pairs.slice(0, mostShown).filter(([, score]) => score >= goodScore);
}
