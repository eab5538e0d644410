import { seededRandom } from '../seededRandom';
import { contentLocales } from '../languages';
import { quizTexts, type QuizText } from './quizTexts';

/** The id of a quiz in a language; lessons name their quizzes by it. */
export const quizId = (quiz: number, locale: number) => quiz * contentLocales.length + locale + 1;

export function createQuizzes() {
  return quizTexts.flatMap((quiz, number) =>
    contentLocales.map((locale, at) => createQuiz(quiz, quizId(number, at), locale, at)),
  );
}

function createQuiz(quiz: QuizText, id: number, locale: string, at: number) {
  return {
    id,
    locale,
    title: quiz.title[at],
    description: quiz.description[at],
    emoji: quiz.emoji,
    duration: quiz.duration,
    main_image_url: `/pictures/scenes/${quiz.picture}.svg`,
    scoreBased: quiz.outcomes === undefined,
    fromPrograms: quiz.fromPrograms ?? false,
    tags: [],
    questionsAnswers: quiz.questions.map(({ question, answers, right, explanation, emojis }, number) => ({
      id: number + 1,
      question: question[at],
      explanation: explanation?.[at] ?? null,
      emojis: emojis ?? [],
      answers: answers.map((answer, place) => ({
        id: (number + 1) * 10 + place,
        answer: answer[at],
        isCorrect: place === right,
        result: quiz.outcomes?.[place]?.name[at] ?? null,
      })),
    })),
    options: (quiz.outcomes ?? []).map((outcome, place) => ({
      id: place + 1,
      outcome: outcome.name[at],
      description: outcome.description[at],
      image_url: `/pictures/scenes/${outcome.picture}.svg`,
    })),
    user_results: quiz.outcomes ? countResults(quiz.outcomes.length, id) : null,
    updatedAt: new Date(Date.UTC(2025, 10, 20) - id * 5 * 86_400_000).toISOString(),
  };
}

/** How others came out, by the letter of the outcome. */
function countResults(outcomes: number, id: number): Record<string, number> {
  const random = seededRandom(`results of quiz ${id}`);
  const counts = Array.from(
    { length: outcomes },
    (_, place) => [String.fromCharCode(97 + place), random.whole(40, 260)] as const,
  );
  return { ...Object.fromEntries(counts), users: counts.reduce((total, [, count]) => total + count, 0) };
}
