import { seededRandom } from '../seededRandom';
import { contentLocales } from '../languages';
import { quizTexts, type QuizText } from './quizTexts';

/** The id of a quiz in a language; lessons name their quizzes by it. */
export const quizId = (quiz: number, locale: number) => quiz * contentLocales.length + locale + 1;

/** `today` is the day of the first start, in milliseconds: the newest quiz came the day before. */
export function createQuizzes(today = 0) {
  return quizTexts.flatMap((quiz, number) => {
    const records = contentLocales.map((locale, at) => createQuiz(quiz, quizId(number, at), locale, at));
    const updatedAt = new Date(today - (1 + number * 12) * 86_400_000).toISOString();
    // A lesson names one record, whoever follows the program.
    const kept = quiz.fromPrograms ? [inAllLanguages(records)] : records;
    return kept.map((record) => ({ ...record, updatedAt }));
  });
}

/** The English record with the others' texts beside it. */
function inAllLanguages([english, ...others]: ReturnType<typeof createQuiz>[]) {
  const translations = others.map(({ locale, title, description, questionsAnswers, options }) => [
    locale,
    { title, description, questionsAnswers, options },
  ]);
  return { ...english!, translations: Object.fromEntries(translations) };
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
