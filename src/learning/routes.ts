import { flag, id, index, json, plain, text } from '@/routing/addressParams';
import type { FeatureRoutes } from '@/routing/featureRoute';
import { lazyScreen } from '@/routing/lazyScreen';

interface ContentListParams {
  /** The titles of the categories whose posts are listed; `category` is for a single one. */
  categories?: string | string[];
  category?: string;
  title?: string;
  /** Whether the list can be filtered by category. */
  showFilter?: boolean;
}

/** The place from which a quiz was opened; its result leads back there. */
export interface QuizOrigin {
  /** Whether the quiz was opened from a session of the guided program. */
  from_programs?: boolean;
  /** Whether the quiz was opened from the practice of the guided program, where no result is logged. */
  from_apply?: boolean;
  from_home?: boolean;
}

interface QuizParams extends QuizOrigin {
  quizId?: number;
  /** Other spellings of `quizId`, used by links and by tasks of the guided program. */
  quizid?: string | number;
  quiz_id?: string | number;
}

export type LearningRoutes = {
  ContentStack: {
    SearchboxContent: undefined;
    ContentList: ContentListParams | undefined;
    /** A shared link names the post as "postid-12". */
    ContentStory: { postId?: number; postid?: string };
    SuncareFilters: undefined;
    ContentQuiz: QuizParams | undefined;
    QuizResult: (QuizOrigin & { quizId: number; result: string }) | undefined;
    QuizList: undefined;
    ContentScreen: { url?: string; postId?: number } | undefined;
  };
  ProgramsStack: {
    TrackerDashboard: undefined;
    ProgramsScreen: undefined;
    CalibrationEvaluation: { id: number };
    PhotoDiary: undefined;
    ProgramInProgress: { session?: number } | undefined;
    ProgramLesson: { id: number };
    /** The id of the lesson that the questions are about. */
    ProgramLessonFaq: { id: number };
    ProgramLessonCheatsheet: undefined;
    SimpleProgramPage: { index?: number; title?: string } | undefined;
  };
};

declare module '@/routing/routes' {
  interface FeatureParams {
    learning: LearningRoutes;
  }
}

const origin = { from_programs: flag, from_apply: flag, from_home: flag };

export const learningRoutes: FeatureRoutes<LearningRoutes> = {
  ContentStack: {
    SearchboxContent: {
      screen: lazyScreen(() =>
        import('./screens/SearchboxContent').then((module) => module.SearchboxContent),
      ),
      header: 'hidden',
      address: plain,
    },
    ContentList: {
      screen: lazyScreen(() => import('./screens/ContentList').then((module) => module.ContentList)),
      address: { params: { categories: json, category: text, title: text, showFilter: flag } },
    },
    ContentStory: {
      screen: lazyScreen(() => import('./screens/ContentStory').then((module) => module.ContentStory)),
      header: 'blurred',
      preload: 'soon',
      address: { params: { postId: id, postid: text } },
    },
    SuncareFilters: {
      screen: lazyScreen(() => import('./screens/SuncareFilters').then((module) => module.SuncareFilters)),
      title: 'navbar.suncareFilters',
      address: plain,
    },
    ContentQuiz: {
      screen: lazyScreen(() => import('./screens/ContentQuiz').then((module) => module.ContentQuiz)),
      address: { params: { quizId: id, quizid: text, quiz_id: text, ...origin } },
    },
    QuizResult: {
      screen: lazyScreen(() => import('./screens/QuizResult').then((module) => module.QuizResult)),
      address: { params: { quizId: id, result: text, ...origin }, required: ['quizId', 'result'] },
    },
    QuizList: {
      screen: lazyScreen(() => import('./screens/QuizList').then((module) => module.QuizList)),
      address: plain,
    },
    ContentScreen: {
      screen: lazyScreen(() => import('./screens/ContentScreen').then((module) => module.ContentScreen)),
      opens: 'sheetWithoutSwipe',
      header: 'floating',
      address: { params: { url: text, postId: id } },
    },
  },
  ProgramsStack: {
    ProgramsScreen: {
      screen: lazyScreen(() => import('./screens/ProgramsScreen').then((module) => module.ProgramsScreen)),
      header: 'clear',
      options: { title: 'Kelvra' },
      address: plain,
    },
    CalibrationEvaluation: {
      screen: lazyScreen(() =>
        import('./screens/CalibrationEvaluation').then((module) => module.CalibrationEvaluation),
      ),
      address: { params: { id }, required: ['id'] },
    },
    TrackerDashboard: {
      screen: lazyScreen(() =>
        import('./screens/TrackerDashboard').then((module) => module.TrackerDashboard),
      ),
      address: plain,
    },
    PhotoDiary: {
      screen: lazyScreen(() => import('./screens/PhotoDiary').then((module) => module.PhotoDiary)),
      address: plain,
    },
    ProgramInProgress: {
      screen: lazyScreen(() =>
        import('./screens/ProgramInProgress').then((module) => module.ProgramInProgress),
      ),
      address: { params: { session: index } },
    },
    ProgramLesson: {
      screen: lazyScreen(() => import('./screens/ProgramLesson').then((module) => module.ProgramLesson)),
      title: 'navbar.programs_lesson',
      address: { params: { id }, required: ['id'] },
    },
    ProgramLessonFaq: {
      screen: lazyScreen(() => import('./screens/FAQ').then((module) => module.FAQ)),
      address: { params: { id }, required: ['id'] },
    },
    ProgramLessonCheatsheet: {
      screen: lazyScreen(() =>
        import('./screens/ProgramLessonCheatsheet').then((module) => module.ProgramLessonCheatsheet),
      ),
      address: plain,
    },
    SimpleProgramPage: {
      screen: lazyScreen(() =>
        import('./screens/SimpleProgramPage').then((module) => module.SimpleProgramPage),
      ),
      options: { gestureEnabled: false },
      address: { params: { index, title: text } },
    },
  },
};
