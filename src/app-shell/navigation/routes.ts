import type { NavigatorScreenParams } from '@react-navigation/native';

import type { DetailsRoutes } from '@/product-details/routes';
import type { SearchRoutes } from '@/product-search/routes';

/**
 * Every route of the app with the parameters its screen reads. `navigate` is checked against these tables,
 * so a wrong name or a missing parameter is a type error where it is written.
 */

export type TabParams = {
  HomeTab: undefined;
  Routines: undefined;
  ExploreTab: undefined;
  ProfileTab: undefined;
};

export type HomeStackParams = SearchRoutes & {
  HomeScreen: NavigatorScreenParams<TabParams> | undefined;
  BrandProfile: { item: unknown; fromSearchbar?: boolean };
  Onboarding: undefined;
  OnboardingResultsScreen: { concerns?: string[] } | undefined;
  OnboardingQuestions: undefined;
  OnboardingShelfScreen: { fromShelf?: boolean } | undefined;
  WalkthroughAllFeatures: { activeKey?: string } | undefined;
  RoutineTemplatesList: { fromToday?: boolean; showRecommended?: boolean } | undefined;
  RoutineTemplate: { data: unknown; isPersonalized?: boolean };
  BulkProductAnalyzer: { fromShelf?: boolean } | undefined;
  PersonalizeScreen: undefined;
  NoteScreen: { noteId?: number } | undefined;
  MoodSelectScreen: undefined;
  SkinRatingSelectScreen: undefined;
  FAQScreen: undefined;
};

export type OnboardingStackParams = {
  Onboarding: undefined;
  OnboardingResultsScreen: { concerns?: string[] } | undefined;
  OnboardingQuestions: undefined;
  OnboardingNextSteps: { from_home?: boolean; isLast?: boolean; from_settings?: boolean } | undefined;
};

export type ContentStackParams = {
  SearchboxContent: undefined;
  ContentList: Record<string, unknown> | undefined;
  ContentStory: { postId: number };
  SuncareFilters: undefined;
  ContentQuiz: Record<string, unknown> | undefined;
  QuizResult: Record<string, unknown> | undefined;
  QuizList: undefined;
  ContentScreen: Record<string, unknown> | undefined;
};

export type ExploreStackParams = DetailsRoutes & {
  ExplorePage: { initialIndex?: number } | undefined;
  UniversalScanner: undefined;
  RetakeTest: undefined;
  Compare:
    | {
        products?: unknown[];
        product_scans?: unknown[];
        filters?: unknown;
        id?: number;
        listName?: string;
        owner?: string;
        slug?: string;
        dynamicLink?: boolean;
        hideActions?: boolean;
      }
    | undefined;
  CompareSlide: undefined;
  ReviewsSlide: undefined;
  IngredientAnalyzer:
    { photoUri?: string; base64?: string; pasted?: string; fromOnboarding?: boolean } | undefined;
  AddProductToDB:
    { itemProduct?: unknown; name?: string; brand?: string; ean?: string; ingredients?: string } | undefined;
  ReviewProduct:
    { item?: unknown; review_id?: number; review_data?: unknown; saved_product_id?: number } | undefined;
  ScoreExplanation: { product: unknown };
  ProductScanHelp: undefined;
  PreviewPhotosScreen: { photos: unknown[] };
  IngredientsScreen: {
    ingredients?: unknown;
    qualities?: unknown;
    ingredient_qualities?: unknown;
    noteworthy_ingredients?: unknown;
    ingredients_normalized?: unknown;
    initial_filter?: string;
  };
};

export type ProgramsStackParams = {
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

export type RoutinesStackParams = {
  TodayScreen: undefined;
  NewRoutine: undefined;
  RoutineBuilderStack: { goBack?: boolean } | undefined;
  TakeFacePhotoScreen: Record<string, unknown> | undefined;
  ComparePhotosScreen: Record<string, unknown> | undefined;
  TrackerCounter: Record<string, unknown> | undefined;
  CalendarTrackerScreen: Record<string, unknown> | undefined;
  RoutineSchedulePreview: undefined;
  AddProductsScreen: Record<string, unknown> | undefined;
  ProductDetails: Record<string, unknown>;
  ReorderRoutineScreen: undefined;
  RoutinePreviewScreen: Record<string, unknown> | undefined;
  CompatibilityScreen: Record<string, unknown> | undefined;
  RoutineSettings: undefined;
  SingleTrackerScreen: Record<string, unknown> | undefined;
  PhotosHistory: undefined;
  AddKelvraProducts: undefined;
};

export type ProductListsStackParams = {
  List: Record<string, unknown> | undefined;
  AllLists: undefined;
  SearchProductList: undefined;
  Compared: undefined;
  CompatibilityMatch: Record<string, unknown> | undefined;
  CompatibilityMatchRoutine: Record<string, unknown> | undefined;
  ProductListEvaluation: Record<string, unknown> | undefined;
  Scans: undefined;
  StoreModeSavedLogs: undefined;
  SubmittedProducts: undefined;
  ProductSearchHistory: undefined;
  RoutineTimelineScreen: Record<string, unknown> | undefined;
  RoutineGoalsScreen: Record<string, unknown> | undefined;
  ReviewProduct: ExploreStackParams['ReviewProduct'];
};

export type ProfileStackParams = {
  Profile: undefined;
  RetakeTest: undefined;
  Settings: undefined;
  Chat: undefined;
  Thread: { id: number };
  NewMessage: { subject?: string } | undefined;
  NotificationSettings: undefined;
  FeedbackCard: undefined;
  FaceScanner: { from_onboarding?: boolean; reanalyze?: unknown } | undefined;
  FaceScannerResults:
    | { fromOnboarding?: boolean; fromSkinQuiz?: boolean; reanalyze?: unknown; overrideData?: unknown }
    | undefined;
  FaceScannerComparison: { item?: unknown; userData?: unknown; selectedFromHistory?: boolean } | undefined;
  ShareApp: undefined;
  FaceScannerInstructions: undefined;
  FaceDetector: { region?: string } | undefined;
  FaceScannerHistory: { from_comparison?: boolean } | undefined;
  MissionVelora: undefined;
  FaceScannerDisclaimer: undefined;
  LifestyleChoicesScreen: undefined;
  SettingsScreen: { eKey: string };
  SkinConcernsScreen: undefined;
  PartialQuiz: undefined;
  IngredientSelection: { eKey: string };
};

export type MainStackParams = {
  HomeStack: (NavigatorScreenParams<HomeStackParams> & { initialRoute?: keyof HomeStackParams }) | undefined;
  OnboardingStack: NavigatorScreenParams<OnboardingStackParams> | undefined;
  ContentStack: NavigatorScreenParams<ContentStackParams> | undefined;
  ExploreStack: NavigatorScreenParams<ExploreStackParams> | undefined;
  ProgramsStack: NavigatorScreenParams<ProgramsStackParams> | undefined;
  RoutinesStack: NavigatorScreenParams<RoutinesStackParams> | undefined;
  ProductListsStack: NavigatorScreenParams<ProductListsStackParams> | undefined;
  ProfileStack: NavigatorScreenParams<ProfileStackParams> | undefined;
  ChatInterface: Record<string, unknown> | undefined;
  WebViewScreen: { url?: string } | undefined;
};

export type AuthStackParams = {
  Welcome: undefined;
  Login: undefined;
  Register: undefined;
  ForgotPassword: undefined;
  OfflineScreen: undefined;
};

declare global {
  // The navigation library reads the app's route table from here.
  // oxlint-disable-next-line typescript/no-namespace
  namespace ReactNavigation {
    interface RootParamList extends MainStackParams {}
  }
}

export interface MainStackScreen<Name extends keyof MainStackParams> {
  route: { params?: MainStackParams[Name] };
  navigation: { goBack(): void };
}
