import { calculateCompletionRates, createSchedule, findNextAction, type Progress } from './guidedProgram';
import { daysSince, openPhases, placeOf, startByLogs } from './practice';

const lesson = { id: 7, title: 'Pores' };
const quiz = { id: 7, title: 'What do you know of pores?' };
const last = { id: 8, title: 'Oil' };

/** A lesson and a quiz with the same id, a session that is still being made (null), and an empty session. */
const schedule = createSchedule([
  null,
  { id: 1, lessons: null },
  {
    id: 2,
    lessons: [
      { id: 1, program_lesson: lesson, lesson_quiz: quiz },
      { id: 2 },
      { id: 3, program_lesson: last, lesson_quiz: null },
    ],
  },
]);

test('a lesson is followed by its quiz, and a session ends with its last lesson', () => {
  expect(findNextAction(schedule, 7)).toEqual({ kind: 'quiz', content: quiz });
  expect(findNextAction(schedule, 8)).toBeUndefined();
  expect(findNextAction(createSchedule(null), 7)).toBeUndefined();
});

test('a session fills with what is completed of its lessons and quizzes', () => {
  const progress = (lessons: [number, Progress][], quizzes: [number, Progress][]) => ({
    program_lesson: new Map(lessons),
    quiz: new Map(quizzes),
  });
  expect(calculateCompletionRates(progress([[7, 'completed']], []), schedule)).toEqual([0, 0, 33.33]);
  const further = progress(
    [
      [7, 'completed'],
      [8, 'inProgress'],
    ],
    [[7, 'completed']],
  );
  expect(calculateCompletionRates(further, schedule)).toEqual([0, 0, 66.67]);
});

test('a day of the practice opens every midnight, also over the change to summer time', () => {
  const phases = [1, 2, 4, 7].map((day) => ({ id: day, day, type: 'modal' }));
  const open = (today: string) =>
    openPhases(phases, daysSince('2027-03-27', today)).map((phase) => phase.day);
  expect(open('2027-03-27')).toEqual([1]);
  expect(open('2027-03-28')).toEqual([1, 2]);
  expect(open('2027-03-30')).toEqual([1, 2, 4]);
});

test('a phone that has not seen the practice begin takes its start from the tasks that were done', () => {
  const phases = [1, 2, 4].map((day) => ({ id: 100 + day, day, type: 'modal' }));
  const done = (log_phase_id: number, log_date: string) => ({ id: 1, user_id: 1, log_phase_id, log_date });
  expect(startByLogs(phases, [done(9, '2027-01-01')])).toBeUndefined();
  // The task of the second day was done two days late, which doesn't move the start.
  expect(startByLogs(phases, [done(102, '2027-03-30'), done(101, '2027-03-27')])).toBe('2027-03-27');
});

test('a task leads to its screen, and nowhere when the app no longer has it', () => {
  const place = { stack: 'RoutinesStack', screen: 'TodayScreen' };
  const leadsTo = (action?: object) => placeOf({ id: 1, day: 1, type: 'modal', action });
  expect(leadsTo({ actionType: 'navTo', ...place })).toEqual({
    stack: 'RoutinesStack',
    params: { screen: 'TodayScreen', params: {} },
  });
  expect(leadsTo({ actionType: 'navTo', ...place, screen: 'FeedbackScreen' })).toBeUndefined();
});
