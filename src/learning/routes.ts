import { id, index, plain, text } from '@/routing/addressParams';
import type { FeatureRoutes } from '@/routing/featureRoute';

export type LearningRoutes = {
  ContentStack: {
    SearchboxContent: undefined;
    ContentList: Record<string, unknown> | undefined;
    ContentStory: { postId: number };
    SuncareFilters: undefined;
    ContentQuiz: Record<string, unknown> | undefined;
    QuizResult: Record<string, unknown> | undefined;
    QuizList: undefined;
    ContentScreen: Record<string, unknown> | undefined;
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

export const learningRoutes: FeatureRoutes<LearningRoutes> = {
  ContentStack: {
    SearchboxContent: { header: 'hidden', address: plain },
    ContentList: {},
    ContentStory: { header: 'blurred', address: { params: { postId: id }, required: ['postId'] } },
    SuncareFilters: { title: 'navbar.suncareFilters', address: plain },
    ContentQuiz: { address: { params: { quizId: id, id } } },
    QuizResult: { header: 'floating' },
    QuizList: { options: { title: 'Quizzes' }, address: plain },
    ContentScreen: { opens: 'sheetWithoutSwipe', header: 'floating' },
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
      options: { gestureEnabled: false },
      address: { params: { index, title: text } },
    },
    LogPhaseScreen: { opens: 'sheetWithoutSwipe' },
  },
};
