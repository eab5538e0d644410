import { formatPercent } from '@/language/numbers';
import type { CatalogueProduct } from '@/product-knowledge/catalogueProduct';
import { emojiMapper } from '@/product-knowledge/emojiMapper';
import { scorePercent } from '@/product-knowledge/match/scorePercent';

/** A score with its reasons, as a page of the sheet that explains scores. */
export interface ExplanationPage {
  key: string;
  /** The subject of the page: a concern, a skin type, or the name of a base score. */
  dKey: string;
  title: string;
  emoji: string;
  score: string;
}

interface PageSources {
  skinConcerns: readonly string[];
  skinType: string | null | undefined;
  /** The concerns for which there are reasons why the product helps or harms. */
  explainedConcerns: readonly string[];
  /** Concerns that products of this category aren't judged by. */
  exclusionConcerns: readonly string[] | null | undefined;
  scores: Partial<CatalogueProduct>;
}

function scoreText(dKey: string, scores: Partial<CatalogueProduct>): string {
  const score = (scores as Readonly<Record<string, unknown>>)[dKey];
  const value = typeof score === 'number' ? score : 0;
  if (dKey === 'base_score') return value > 0 ? String(value) : '';
  return formatPercent(scorePercent(value));
}

function subjects(group: string | null, sources: PageSources): readonly string[] {
  const judged = (concerns: readonly string[]) =>
    concerns.filter((concern) => !sources.exclusionConcerns?.includes(concern));
  switch (group) {
    case 'skinConcerns':
      return judged(sources.skinConcerns);
    case 'skinConcernsOther':
      return judged(sources.explainedConcerns);
    case 'skinType':
      return sources.skinType ? [sources.skinType] : [];
    case 'base':
      return ['efficiency', 'base_score'];
    default:
      return [];
  }
}

/** The pages that explain one group of scores to a user. */
export const explanationPages = (group: string | null, sources: PageSources): ExplanationPage[] =>
  subjects(group, sources).map((dKey, index) => ({
    key: String(index + 1),
    dKey,
    title: dKey,
    emoji: emojiMapper[dKey]?.emoji ?? '🔦',
    score: scoreText(dKey, sources.scores),
  }));
