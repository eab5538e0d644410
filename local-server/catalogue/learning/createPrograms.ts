import { seededRandom } from '../seededRandom';
import { quizId } from './createQuizzes';
import { contentLocales, type Texts } from '../languages';
import {
  courseTexts,
  faqTexts,
  type LessonText,
  logPhaseTexts,
  moduleTexts,
  type SessionText,
} from './programTexts';

type Fields = Readonly<Record<string, Texts | undefined>>;

/** English in the fields themselves, the other languages beside them. */
function inLanguages(fields: Fields) {
  const texts = Object.entries(fields).filter((entry): entry is [string, Texts] => entry[1] !== undefined);
  const inLanguage = (at: number) => Object.fromEntries(texts.map(([field, text]) => [field, text[at]]));
  return {
    ...inLanguage(0),
    translations: Object.fromEntries(
      contentLocales.slice(1).map((locale, at) => [locale, inLanguage(at + 1)]),
    ),
  };
}

const speakers = [
  {
    id: 1,
    name: 'Dr. Lena Hartwig',
    role: 'Dermatologist',
    bio: 'Sees **thirty faces a day** and would rather give you one good habit than three creams.',
    user_data: {
      name: 'Dr. Lena Hartwig',
      role: 'Dermatologist',
      skin_type: 'dry',
      user_photo_url: '/pictures/avatars/lena.svg',
    },
  },
  {
    id: 2,
    name: 'Tomás Ibarra',
    role: 'Cosmetic chemist',
    bio: 'Has mixed more than **four hundred creams** and knows what each ingredient costs.',
    user_data: {
      name: 'Tomás Ibarra',
      role: 'Cosmetic chemist',
      skin_type: 'oily',
      user_photo_url: '/pictures/avatars/tomas.svg',
    },
  },
];

/** Ids of a module's sessions, lessons and items begin with its number: lesson 203 is the third of module 2. */
export function createPrograms() {
  const sessions: object[] = [];
  const items: object[] = [];
  const lessons: object[] = [];

  const modules = moduleTexts.map(({ name, subtitle, sessions: texts }, at) => {
    const id = at + 1;
    let lessonId = id * 100;
    const schedule = texts.map((session, place) => {
      if (!session) return null;
      const itemIds = session.lessons.map((lesson) => {
        lessonId += 1;
        lessons.push(createLesson(lessonId, lesson));
        items.push({
          id: lessonId,
          program_lesson: lessonId,
          lesson_quiz: lesson.quiz === undefined ? null : quizId(lesson.quiz, 0),
        });
        return lessonId;
      });
      // The app colours sessions by their ids, one after the other.
      const sessionId = at * 10 + place + 1;
      sessions.push(createSession(sessionId, session, itemIds));
      return sessionId;
    });
    return {
      id,
      ...inLanguages({ name, subtitle }),
      available: false,
      schedule,
      program_speakers: speakers,
      programs_log_phases: createLogPhases(id),
      iconSummary: [],
      sections: [],
      extra: {},
    };
  });

  const courses = courseTexts.map((course) => {
    const random = seededRandom(`course ${course.id}`);
    const schedule = course.lessons.map((title, place) => {
      const id = course.id * 100 + place + 1;
      const duration = `${random.whole(2, 6)}:${String(random.whole(0, 59)).padStart(2, '0')}`;
      sessions.push({
        id,
        ...inLanguages({ title }),
        extra: { duration, video_id: `velora-${id}` },
        lessons: [],
      });
      return id;
    });
    return {
      id: course.id,
      ...inLanguages({ name: course.name, subtitle: course.subtitle }),
      available: true,
      schedule,
      program_speakers: speakers,
      programs_log_phases: [],
      iconSummary: [],
      sections: [],
      extra: {},
    };
  });

  const guided = {
    id: 13,
    ...inLanguages({
      name: ['The acne program', 'El programa contra el acné', 'Das Akneprogramm'],
      subtitle: [
        'Ten weeks, step by step, with a diary',
        'Diez semanas, paso a paso, con diario',
        'Zehn Wochen, Schritt für Schritt, mit Tagebuch',
      ],
    }),
    available: true,
    schedule: modules.flatMap(({ schedule }) => schedule.filter((id) => id !== null)),
    program_speakers: speakers,
    programs_log_phases: [],
    iconSummary: [],
    sections: [],
    extra: {},
  };

  return {
    programs: [...modules, ...courses, guided],
    'program-sessions': sessions,
    'program-session-items': items,
    'program-lessons': lessons,
    'program-bundles': [
      {
        id: 1,
        name: 'The acne program',
        subtitle: 'Both modules together',
        locale: 'en',
        programs: [1, 2],
        iconSummary: [],
        cta: [],
        sections: [],
      },
    ],
  };
}

const createSession = (id: number, { title, description, minutes }: SessionText, lessons: number[]) => ({
  id,
  ...inLanguages({ title, description }),
  duration: minutes,
  lessons,
});

function createLesson(id: number, { title, description, video, kind, reading }: LessonText) {
  const { translations, ...english } = inLanguages({ title, description });
  const extraIn = (at: number) =>
    kind === 'faq'
      ? faqTexts.map(({ section, question, answer }) => ({
          section: section[at],
          question: question[at],
          answer: answer[at],
        }))
      : { postIds: reading ? [{ title: reading.title[at], postId: reading.postIds[at] }] : null };
  return {
    id,
    ...english,
    extra: extraIn(0),
    translations: Object.fromEntries(
      Object.entries(translations).map(([locale, texts], at) => [
        locale,
        { ...texts, extra: extraIn(at + 1) },
      ]),
    ),
    thumbnail_url: kind ?? null,
    mux_video: video ? { duration: video, playback_id: `lesson-${id}` } : null,
    speakers: kind ? [] : [speakers[id % speakers.length]],
  };
}

const createLogPhases = (program: number) =>
  logPhaseTexts.map(({ day, prompt }, at) => ({
    id: program * 100 + at + 1,
    day,
    type: day === 7 ? 'affirmation' : 'modal',
    prompt: prompt[0],
    action: { actionType: 'navTo', stack: 'ProgramsStack', screen: 'TrackerDashboard', params: {} },
  }));
