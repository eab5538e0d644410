import { userDetails } from '@/account/userDetails';
import type { ProfileFields } from '@/server-access/endpoints/userRecord';
import type { OnboardingRecord } from '@/server-access/endpoints/account';
import { offerToSendAgain, withdrawOffer } from '@/server-access/refusedWrites';

import { type QuizState, trueConcerns } from './quizStore';
import { allDimensions, type QuizDimension } from './quizTable';

interface Results {
  profile: Partial<ProfileFields>;
  /** The answers behind them, for the server's record of the onboarding. */
  onboarding: OnboardingRecord;
}

/**
 * What has come out by the end of a dimension. Earlier dimensions are named again, so that the next result makes
 * good what a lost connection has swallowed.
 */
export function resultsSoFar(quiz: QuizState, ended: QuizDimension, hasConcerns = true): Results {
  const known = allDimensions.filter(
    (dimension) => dimension === ended || quiz.dimensions[dimension].outcome !== null,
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
    profile: { ...Object.fromEntries(outcomes), ...concerns },
    onboarding: { ...Object.fromEntries(answers), ...concerns },
  };
}

const thing = 'results of the skin quiz';

/** Results that the server refuses can be sent again. Nobody waits for them but who wants to know how it ended. */
export async function saveResults({ profile, onboarding }: Results, onSaved?: () => void): Promise<void> {
  const { setSingleDetail, setOnboarding } = userDetails.getState();
  // The quiz knows the dimensions better than what could be told from the concerns.
  const saving = setSingleDetail(profile, false, true);
  void setOnboarding(onboarding);
  if (await saving) {
    withdrawOffer(thing);
    onSaved?.();
  } else {
    offerToSendAgain(thing, () => saveResults({ profile, onboarding }, onSaved));
  }
}
