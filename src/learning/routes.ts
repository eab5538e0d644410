import { flag, id, index, json, plain, text } from '@/routing/addressParams';
import type { FeatureRoutes } from '@/routing/featureRoute';
import { lazyScreen } from '@/routing/lazyScreen';

interface ContentListParams {
  /** The titles of categories: all of them are shown, or one with `category` alone. */
  categories?: string | string[];
  category?: string;
  title?: string;
  /** One category can be chosen. */
  showFilter?: boolean;
}

/** Where a quiz was opened, and its result leads back to. */
export interface QuizOrigin {
  /** A session of the guided program. */
  from_programs?: boolean;
  /** A day of the program's diary, where nothing is logged. */
  from_apply?: boolean;
  from_home?: boolean;
}

interface QuizParams extends QuizOrigin {
  quizId?: number;
  /** So links and the days of the program call it. */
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
    CalibrationEvaluation: { calibration_results: unknown };
    PhotoDiary: undefined;
    ProgramInProgress: { session?: number } | undefined;
    ProgramLesson: Record<string, unknown>;
    ProgramLessonFaq: object[];
    ProgramLessonCheatsheet: object | undefined;
    SimpleProgramPage: { index?: number; title?: string } | undefined;
    LogPhaseScreen: { data?: unknown; extra?: unknown; isAffirmation?: boolean; id?: number } | undefined;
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
    ProgramsScreen: { header: 'floating', options: { title: 'Kelvra' }, address: plain },
    CalibrationEvaluation: { options: { title: 'Summary' } },
    TrackerDashboard: { options: { title: 'Dashboard' }, address: plain },
    PhotoDiary: { options: { title: 'Photos' }, address: plain },
    ProgramInProgress: { options: { title: 'Sessions' }, address: { params: { session: index } } },
    ProgramLesson: { title: 'navbar.programs_lesson' },
    ProgramLessonFaq: { options: { title: 'FAQ' } },
    ProgramLessonCheatsheet: { options: { title: 'Actives Cheatsheet' } },
    SimpleProgramPage: {
      screen: lazyScreen(() =>
        import('./screens/SimpleProgramPage').then((module) => module.SimpleProgramPage),
      ),
      options: { gestureEnabled: false },
      address: { params: { index, title: text } },
    },
    LogPhaseScreen: { opens: 'sheetWithoutSwipe' },
  },
};
