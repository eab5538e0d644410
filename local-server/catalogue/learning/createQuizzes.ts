import { seededRandom } from '../seededRandom';
import { inLanguages } from '../languages';
import { quizTexts, type QuizText } from './quizTexts';

/** The id of a quiz by its index. Only every third id is used: the others once belonged to translations. */
export const quizId = (quiz: number) => quiz * 3 + 1;

/** Creates all quizzes. The newest is from the day before `today`, the first start in milliseconds. */
export const createQuizzes = (today = 0) =>
  quizTexts.map((quiz, number) => ({
    id: quizId(number),
    ...inLanguages({ title: quiz.title, description: quiz.description }, (at) => ({
      questionsAnswers: questionsIn(quiz, at),
      options: optionsIn(quiz, at),
    })),
    emoji: quiz.emoji,
    duration: quiz.duration,
    main_image_url: `/pictures/scenes/${quiz.picture}.svg`,
    scoreBased: quiz.outcomes === undefined,
    fromPrograms: quiz.fromPrograms ?? false,
    tags: [],
    user_results: quiz.outcomes ? countResults(quiz.outcomes.length, quizId(number)) : null,
    updatedAt: new Date(today - (1 + number * 12) * 86_400_000).toISOString(),
  }));

const questionsIn = ({ questions, outcomes }: QuizText, at: number) =>
  questions.map(({ question, answers, right, explanation, emojis }, number) => ({
    id: number + 1,
    question: question[at],
    explanation: explanation?.[at] ?? null,
    emojis: emojis ?? [],
    answers: answers.map((answer, place) => ({
      id: (number + 1) * 10 + place,
      answer: answer[at],
      isCorrect: place === right,
      result: outcomes?.[place]?.name[at] ?? null,
    })),
  }));

const optionsIn = ({ outcomes = [] }: QuizText, at: number) =>
  outcomes.map(({ name, description, picture }, place) => ({
    id: place + 1,
    outcome: name[at],
    description: description[at],
    image_url: `/pictures/scenes/${picture}.svg`,
  }));

/** The number of other users with each outcome of a quiz, by the letter of the outcome. */
function countResults(outcomes: number, id: number): Record<string, number> {
  const random = seededRandom(`results of quiz ${id}`);
  const counts = Array.from(
    { length: outcomes },
    (_, place) => [String.fromCharCode(97 + place), random.whole(40, 260)] as const,
  );
  return { ...Object.fromEntries(counts), users: counts.reduce((total, [, count]) => total + count, 0) };
}
