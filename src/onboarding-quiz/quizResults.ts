import { userDetails } from '@/account/userDetails';
import type { ProfileFields } from '@/server-access/endpoints/userRecord';
import type { OnboardingRecord } from '@/server-access/endpoints/account';
import { offerToSendAgain, withdrawOffer } from '@/server-access/refusedWrites';

import { type QuizState, trueConcerns } from './quizStore';
import { allDimensions, type QuizDimension } from './quizTable';
import { forgetUnsaved, rememberUnsaved, unsavedDimensions } from './unfinishedQuiz';

interface Results {
  dimensions: readonly QuizDimension[];
  profile: Partial<ProfileFields>;
  /** The answers behind the results, for the server's record of the onboarding. */
  onboarding: OnboardingRecord;
}

/**
 * The results to save at the end of a dimension: its own, and earlier ones that failed to save. All others are left
 * out, because the user may have edited them in the profile since.
 */
export function resultsSoFar(quiz: QuizState, ended: QuizDimension, hasConcerns = true): Results {
  const lost = unsavedDimensions();
  const known = allDimensions.filter(
    (dimension) =>
      dimension === ended || (lost.includes(dimension) && quiz.dimensions[dimension].outcome !== null),
  );
  const outcomes = known.map((dimension) => {
    const { outcome } = quiz.dimensions[dimension];
    const field = dimension === 'oiliness' ? 'skinType' : `dimension_${dimension}`;
    return [field, outcome === 'inconclusive' ? null : outcome];
  });
  const answers = known.map((dimension) => {
    const { outcome, answers: given } = quiz.dimensions[dimension];
    return [`dimension_${dimension}`, { outcome, answers: given, concerns: [] }];
  });
  const concerns = hasConcerns ? { skinConcerns: trueConcerns(quiz.concerns) } : {};
  return {
    dimensions: known,
    profile: { ...Object.fromEntries(outcomes), ...concerns },
    onboarding: { ...Object.fromEntries(answers), ...concerns },
  };
}

const thing = 'results of the skin quiz';

/** Saves results in the background; `onSaved` is called once they are saved. After a failure the user can retry. */
export async function saveResults(results: Results, onSaved?: () => void): Promise<void> {
  const { dimensions, profile, onboarding } = results;
  const { setSingleDetail, setOnboarding } = userDetails.getState();
  rememberUnsaved(dimensions);
  // The last argument keeps the quiz's dimensions, which would otherwise be derived from the concerns.
  const saving = setSingleDetail(profile, false, true);
  void setOnboarding(onboarding);
  if (await saving) {
    forgetUnsaved(dimensions);
    withdrawOffer(thing);
    onSaved?.();
  } else {
    offerToSendAgain(thing, () => saveResults(results, onSaved));
  }
}
