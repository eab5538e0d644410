import type { ReviewGroup } from '@/server-access/endpoints/reviews';

/** How the answers to each question are summed up, in the order in which they are shown. */
export const reviewAggregationKinds = {
  overall: 'average',
  valueForMoney: 'higherThan3',
  buyAgain: 'higherThan3',
  improvedSkin: 'higherThan3',
  whyStop: 'countByLong',
  feelingSkin: 'countByLong',
  texture: 'countByLong',
  cleanserDetails: 'countByLong',
  cleanserDetailsMakeup1: 'countBy',
  cleanserDetailsMakeup2: 'countBy',
  moisturizingEffect: 'countByLong',
  sunscreenInfo1: 'countBy',
  sunscreenInfo2: 'countBy',
  sunscreenInfo3: 'countBy',
  underMakeup: 'higherThan3',
  shine: 'higherThan3',
  absorption: 'higherThan3',
} as const;

type Question = keyof typeof reviewAggregationKinds;

/** A question with the share of reviewers who agree, from 0 to 1. */
export interface ShareSummary {
  question: Question;
  share: number;
}

export interface CountSummary {
  question: Question;
  isWide: boolean;
  /** The answers with their numbers of reviewers, the most frequent first. */
  answers: { position: number; count: number }[];
  total: number;
}

/** What a group of reviewers says, question by question; questions without an answer are left out. */
export function summariesOf(group: ReviewGroup): (ShareSummary | CountSummary)[] {
  return Object.entries(reviewAggregationKinds).flatMap(([name, kind]): (ShareSummary | CountSummary)[] => {
    const question = name as Question;
    const value: unknown = group[question];
    if (kind === 'average') return [];
    if (kind === 'higherThan3')
      return typeof value === 'number' && value > 0 ? [{ question, share: value }] : [];
    if (typeof value !== 'object' || value === null) return [];
    const answers = Object.entries(value as Record<string, number>)
      .map(([position, count]) => ({ position: Number(position), count }))
      .filter(({ count }) => count > 0)
      .sort((one, other) => other.count - one.count || one.position - other.position);
    const total = answers.reduce((sum, { count }) => sum + count, 0);
    return total > 0 ? [{ question, isWide: kind === 'countByLong', answers, total }] : [];
  });
}

/** Whether a group's reviews say anything to others: a review may be sent with hardly an answer. */
export const hasSummary = (group: ReviewGroup): boolean => !!group.overall || summariesOf(group).length > 0;
