import type { QuizStore } from './quizStore';
import { type QuizDimension, skinQuizAnswerTable } from './quizTable';

/** For tests: presses options, counted from 1, on a dimension's cards from the first question on. */
export function press(quiz: QuizStore, type: QuizDimension, options: number[]) {
  // The first card of the tone is the melanin level, which has a slider and no options.
  const first = type === 'tone' ? 2 : 1;
  for (const [place, option] of options.entries()) {
    const { s, c } = skinQuizAnswerTable[type][String(place + 1)]!;
    quiz.getState().chooseFn({
      type,
      question: place + first,
      answer: s[option - 1]!,
      concern: c[option - 1],
      letter_answer: 'abcdefghijk'[option - 1],
    });
  }
}
