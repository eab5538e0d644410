import { seededRandom } from '../seededRandom';
import { quizId } from './createQuizzes';
import { inLanguages } from '../languages';
import {
  courseTexts,
  faqTexts,
  type LessonText,
  logPhaseTexts,
  moduleTexts,
  type SessionText,
  speakerTexts,
} from './programTexts';

const speakersIn = (at: number) =>
  speakerTexts.map(({ name, role, bio, skin_type, picture }, place) => ({
    id: place + 1,
    name,
    role: role[at],
    bio: bio[at],
    user_data: {
      name,
      role: role[at],
      skin_type,
      user_photo_url: `/pictures/avatars/${picture}.svg`,
    },
  }));

/** Creates the programs. The ids in a module begin with its number: lesson 203 is the third lesson of module 2. */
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
          lesson_quiz: lesson.quiz === undefined ? null : quizId(lesson.quiz),
        });
        return lessonId;
      });
      // Consecutive ids, because the app derives the colour of a session from its id.
      const sessionId = at * 10 + place + 1;
      sessions.push(createSession(sessionId, session, itemIds));
      return sessionId;
    });
    return {
      id,
      ...inLanguages({ name, subtitle }, (at) => ({
        program_speakers: speakersIn(at),
        programs_log_phases: createLogPhases(id, at),
      })),
      available: false,
      schedule,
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
      ...inLanguages({ name: course.name, subtitle: course.subtitle }, (at) => ({
        program_speakers: speakersIn(at),
      })),
      available: true,
      schedule,
      programs_log_phases: [],
      iconSummary: [],
      sections: [],
      extra: {},
    };
  });

  const guided = {
    id: 13,
    ...inLanguages(
      {
        name: ['The acne program', 'El programa contra el acné', 'Das Akneprogramm'],
        subtitle: [
          'Ten weeks, step by step, with a diary',
          'Diez semanas, paso a paso, con diario',
          'Zehn Wochen, Schritt für Schritt, mit Tagebuch',
        ],
      },
      (at) => ({ program_speakers: speakersIn(at) }),
    ),
    available: true,
    schedule: modules.flatMap(({ schedule }) => schedule.filter((id) => id !== null)),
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
    ...inLanguages({ title, description }, (at) => ({
      extra: extraIn(at),
      speakers: kind ? [] : [speakersIn(at)[id % speakerTexts.length]],
    })),
    thumbnail_url: kind ?? null,
    mux_video: video ? { duration: video, playback_id: `lesson-${id}` } : null,
  };
}

const createLogPhases = (program: number, at: number) =>
  logPhaseTexts.map(({ day, prompt, place }, index) => ({
    id: program * 100 + index + 1,
    day,
    type: place ? 'modal' : 'affirmation',
    prompt: prompt[at],
    action: place ? { actionType: 'navTo', stack: place[0], screen: place[1], params: {} } : null,
  }));
