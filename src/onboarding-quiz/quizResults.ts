import { answersKind } from '@/account/unsentAnswers';
import { userDetails } from '@/account/userDetails';
import type { ProfileFields } from '@/server-access/endpoints/userRecord';
import type { OnboardingRecord } from '@/server-access/endpoints/account';
import { isEqual } from '@/server-access/isEqual';
import { createOutbox } from '@/server-access/outbox/createOutbox';

import { type QuizState, trueConcerns } from './quizStore';
import type { QuizDimension } from './quizTable';

interface Results {
  profile: Partial<ProfileFields>;
  /** The answers behind the results, for the server's record of the onboarding. */
  onboarding: OnboardingRecord;
}

/**
 * What to save at the end of a dimension. Earlier dimensions are left out, because the user may have edited them in the
 * profile since.
 */
export function resultsOf(quiz: QuizState, dimension: QuizDimension, hasConcerns = true): Results {
  const { outcome, answers } = quiz.dimensions[dimension];
  const field = dimension === 'oiliness' ? 'skinType' : `dimension_${dimension}`;
  const concerns = hasConcerns ? { skinConcerns: trueConcerns(quiz.concerns) } : {};
  return {
    profile: { [field]: outcome === 'inconclusive' ? null : outcome, ...concerns },
    onboarding: { [`dimension_${dimension}`]: { outcome, answers, concerns: [] }, ...concerns },
  };
}

interface WaitingResults extends Results {
  /** For each field of the profile, the values from before and from the quiz. Any other value is the user's own. */
  expected: Record<string, readonly unknown[]>;
}

const profileNow = (): Record<string, unknown> => ({ ...userDetails.getState() });

const quizResults = createOutbox<WaitingResults, true>({
  kind: 'skinQuizResults',
  // The results share a queue with the profile's other changes, so that the latest one stays.
  queue: () => answersKind,
  async send({ profile, onboarding, expected }) {
    const { setSingleDetail, setOnboarding } = userDetails.getState();
    void setOnboarding(onboarding);
    const now = profileNow();
    // Fields that the user has edited while the results waited to be sent stay as they are.
    const untouched = Object.entries(profile).filter(([field]) =>
      expected[field]?.some((value) => isEqual(value, now[field])),
    );
    // The last argument keeps the quiz's dimensions, which would otherwise be derived from the concerns.
    if (!(await setSingleDetail(Object.fromEntries(untouched), false, true)))
      throw new Error('The profile has not taken the results');
    return true;
  },
});

/** Saves results, together with earlier ones that still wait. Those that the server refuses are sent again. */
export async function saveResults({ profile, onboarding }: Results): Promise<void> {
  const key = 'latest';
  const waiting = quizResults.get(key)?.content;
  const now = profileNow();
  const expected = Object.entries(profile).map(([field, value]) => [
    field,
    [...(waiting?.expected[field] ?? []), now[field], value],
  ]);
  const results = {
    profile: { ...waiting?.profile, ...profile },
    onboarding: { ...waiting?.onboarding, ...onboarding },
    expected: { ...waiting?.expected, ...Object.fromEntries(expected) },
  };
  // As a new entry, it doesn't wait until the earlier request can no longer arrive: it holds all that is in that one.
  quizResults.discard(key);
  await quizResults.add(results, { key }).catch(() => undefined);
}
