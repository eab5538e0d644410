import { detailsAddresses } from '@/product-details/routes';
import { searchAddresses } from '@/product-search/routes';

import { flag, id, index, type LinkableRoute, plain, text } from './addressParams';

/** In front of the app: a form is still there when its page is loaded anew. */
export const signInRoutes: Record<string, LinkableRoute> = {
  Welcome: plain,
  Login: plain,
  Register: plain,
  ForgotPassword: plain,
};

/**
 * The routes that a link or a reloaded page may open, by the names of nested routes. Screens that live from a
 * record handed over in memory are missing, and so is the web page screen: no link opens a foreign page inside
 * the app.
 */
export const linkableRoutes: Record<string, LinkableRoute> = {
  ...signInRoutes,
  HomeStack: {
    screens: {
      ...searchAddresses,
      HomeScreen: { screens: { HomeTab: plain, Routines: plain, ExploreTab: plain, ProfileTab: plain } },
      OnboardingShelfScreen: plain,
      WalkthroughAllFeatures: { params: { activeKey: text } },
      RoutineTemplatesList: plain,
      BulkProductAnalyzer: plain,
      PersonalizeScreen: plain,
      NoteScreen: { params: { noteId: id } },
      MoodSelectScreen: plain,
      SkinRatingSelectScreen: plain,
      FAQScreen: plain,
    },
  },
  OnboardingStack: {
    screens: {
      Onboarding: plain,
      OnboardingQuestions: plain,
      OnboardingNextSteps: { params: { from_home: flag, isLast: flag, from_settings: flag } },
    },
  },
  ContentStack: {
    screens: {
      SearchboxContent: plain,
      ContentStory: { params: { postId: id }, required: ['postId'] },
      SuncareFilters: plain,
      ContentQuiz: { params: { quizId: id, id } },
      QuizList: plain,
    },
  },
  ExploreStack: {
    screens: {
      ...detailsAddresses,
      ExplorePage: { params: { initialIndex: index } },
      UniversalScanner: plain,
      RetakeTest: plain,
      Compare: { params: { slug: text, id, dynamicLink: flag } },
      CompareSlide: plain,
      ReviewsSlide: plain,
      IngredientAnalyzer: plain,
      AddProductToDB: { params: { ean: text } },
      ProductScanHelp: plain,
    },
  },
  ProgramsStack: {
    screens: {
      ProgramsScreen: plain,
      TrackerDashboard: plain,
      PhotoDiary: plain,
      ProgramInProgress: { params: { session: index } },
      SimpleProgramPage: { params: { index, title: text } },
    },
  },
  RoutinesStack: {
    screens: {
      TodayScreen: plain,
      NewRoutine: plain,
      RoutineBuilderStack: plain,
      TrackerCounter: plain,
      CalendarTrackerScreen: plain,
      RoutineSchedulePreview: plain,
      RoutineSettings: plain,
      PhotosHistory: plain,
    },
  },
  ProductListsStack: {
    screens: {
      List: { params: { listName: text, id } },
      AllLists: plain,
      SearchProductList: plain,
      Compared: plain,
      Scans: plain,
      StoreModeSavedLogs: plain,
      SubmittedProducts: plain,
      ProductSearchHistory: plain,
      ProductListEvaluation: { params: { listName: text } },
    },
  },
  ProfileStack: {
    screens: {
      Profile: plain,
      RetakeTest: plain,
      Settings: plain,
      Chat: plain,
      NewMessage: { params: { subject: text } },
      NotificationSettings: plain,
      FeedbackCard: plain,
      FaceScanner: plain,
      ShareApp: plain,
      FaceScannerInstructions: plain,
      FaceScannerHistory: plain,
      MissionVelora: plain,
      LifestyleChoicesScreen: plain,
      SettingsScreen: { params: { eKey: text }, required: ['eKey'] },
      SkinConcernsScreen: plain,
      PartialQuiz: plain,
      IngredientSelection: { params: { eKey: text }, required: ['eKey'] },
    },
  },
  ChatInterface: plain,
};
