import { useNavigation } from '@react-navigation/native';
import { useDeferredValue } from 'react';

import { simpleClick } from '@/server-access/reporting/clicks';

import { useQuiz, useStore } from '../quizContext';
import { resultsOf, saveResults } from '../quizResults';
import { trueConcerns } from '../quizStore';
import type { QuizDimension } from '../quizTable';
import { forgetQuiz } from '../unfinishedQuiz';
import { InconclusiveResults } from './InconclusiveResults';
import { IntermediateResults } from './IntermediateResults';

interface ResultCardProps {
  dimension: QuizDimension;
  /** Whether the card is in sight. It lies behind the questions of its dimension. */
  isShown: boolean;
  /** The key of the page that follows; "final" ends the quiz. */
  next?: string;
  /** Whether the profile keeps its concerns instead of those that the quiz found. */
  skipSync: boolean;
  jumpTo: (key: string) => void;
  prevSlide: () => void;
}

/** The last card of a dimension: its result, or that the answers didn't decide it. */
export function ResultCard({ dimension, isShown, next, skipSync, jumpTo, prevSlide }: ResultCardProps) {
  const quiz = useQuiz();
  const navigation = useNavigation();
  const outcome = useStore(({ dimensions }) => dimensions[dimension].outcome);
  // Deferred, so that the last pressed answer is rendered first.
  const isDrawn = useDeferredValue(isShown);

  const goNext = () => {
    const isLast = next === 'final';
    const state = quiz.getState();
    void saveResults(resultsOf(state, dimension, !skipSync));
    if (isLast) {
      forgetQuiz();
      simpleClick('onboarding_results');
      navigation.navigate('OnboardingStack', {
        screen: 'OnboardingResultsScreen',
        params: { concerns: trueConcerns(state.concerns) },
      });
    } else if (next) {
      jumpTo(next);
    }
  };

  if (!isDrawn) return null;
  return outcome && outcome !== 'inconclusive' ? (
    <IntermediateResults dimension={dimension} outcome={outcome} skipSync={skipSync} goNext={goNext} />
  ) : (
    <InconclusiveResults dimension={dimension} goBack={prevSlide} goNext={goNext} />
  );
}
