import { readRow } from '../content/contentStore';
import { sql } from '../content/query/sql';
import { dateOf, type AccountWriter } from './accountWriter';

const reactions = ['love', 'idea', 'love', 'emo', 'idea', 'hard'];

/** Posts with a reaction, a video course followed half way, and a quiz. */
export function seedLearning(account: AccountWriter) {
  const { store, create, at, day } = account;
  const posts = store.rows(
    'app-contents',
    sql(
      `WHERE t.data ->> 'locale' = 'en' AND NOT coalesce(t.data ->> 'new_version', 0) ORDER BY t.id LIMIT 6`,
    ),
  );
  posts.forEach(({ id: post }, place) => {
    at(day(85 - place * 13, 22), () => {
      create('log-content-reads', { post, action: 'open' });
      create('user-saved-contents', { post, postId: post, reactionText: reactions[place] });
    });
  });
  followCourse(account);
  answerQuiz(account);
}

function followCourse({ store, create, at, day }: AccountWriter) {
  const [course] = store.rows('programs', sql(`WHERE t.data ->> 'available' ORDER BY t.id LIMIT 1`));
  if (!course) return;
  const lessons = readRow(course).schedule as number[];
  lessons.slice(0, Math.ceil(lessons.length / 2)).forEach((lesson_id, place) => {
    const evening = day(70 - place * 4, 21);
    const date = dateOf(evening);
    at(evening, () =>
      create('log-program-lessons', {
        lesson_id,
        program_id: course.id,
        start_date: date,
        completion_date: date,
        completed: true,
      }),
    );
  });
}

interface Question {
  answers: { isCorrect?: boolean }[];
}

/** Answers all questions of a quiz right but one, as most people do. */
function answerQuiz({ store, create, at, day }: AccountWriter) {
  const [quiz] = store.rows(
    'content-quizzes',
    sql(`WHERE t.data ->> 'scoreBased' AND NOT t.data ->> 'fromPrograms' ORDER BY t.id LIMIT 1`),
  );
  if (!quiz) return;
  const questions = readRow(quiz).questionsAnswers as Question[];
  const chosen = questions.map(({ answers }, place) =>
    answers.findIndex(({ isCorrect }) => Boolean(isCorrect) === (place !== 2)),
  );
  const score = questions.map(({ answers }, place) => Number(answers[chosen[place]!]?.isCorrect ?? false));
  const byNumber = (values: readonly number[]) =>
    Object.fromEntries(values.map((value, place) => [place + 1, value]));
  const share = (score.filter(Boolean).length / questions.length) * 100;
  const date = dateOf(day(33));
  at(day(33, 21), () =>
    create('log-quizzes', {
      quiz: quiz.id,
      quiz_id: quiz.id,
      from_programs: false,
      start_date: date,
      completion_date: date,
      completed: true,
      answers: { indexAnswers: byNumber(chosen), score: byNumber(score), results: {} },
      outcome: String(Math.round(share * 10) / 10),
      outcome_letter: '',
    }),
  );
}
