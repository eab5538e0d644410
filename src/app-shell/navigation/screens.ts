import { detailsScreens } from '@/product-details/routes';
import { searchScreens } from '@/product-search/routes';

import { lazyScreen } from './lazyScreen';
import { PlainScreen } from './parts/PlainScreen';

/**
 * Every screen that a stack shows, fetched when it is first opened. Where a screen isn't built yet, the plain
 * page holds its place.
 */
export const screens = {
  // Search and brands
  ...searchScreens,
  // Until the explore page is built its tab opens the search.
  ExplorePage: searchScreens.Searchbar,
  BrandSearch: PlainScreen,
  BrandProfile: PlainScreen,

  // Products
  ...detailsScreens,
  ScoreExplanation: PlainScreen,
  PreviewPhotosScreen: PlainScreen,
  IngredientsScreen: PlainScreen,
  AffiliateScreen: PlainScreen,
  Compare: PlainScreen,
  CompareSlide: PlainScreen,

  // Onboarding and skin quiz
  Onboarding: PlainScreen,
  OnboardingResultsScreen: PlainScreen,
  OnboardingQuestions: PlainScreen,
  OnboardingShelfScreen: PlainScreen,
  NextSteps: PlainScreen,
  PersonalizeScreen: PlainScreen,
  RetakeTest: PlainScreen,
  WalkthroughAllFeatures: PlainScreen,
  FAQScreen: PlainScreen,

  // Routines and daily tracking
  TodayScreen: PlainScreen,
  RoutineTemplatesList: PlainScreen,
  RoutineTemplate: PlainScreen,
  NewRoutine: PlainScreen,
  RoutineBuilderStack: PlainScreen,
  AddProductsScreen: PlainScreen,
  RoutineProductDetails: PlainScreen,
  ReorderRoutineScreen: PlainScreen,
  PreviewScreen: PlainScreen,
  CompatibilityScreen: PlainScreen,
  RoutineSettings: PlainScreen,
  AddKelvraProducts: PlainScreen,
  TrackerCounter: PlainScreen,
  TakeFacePhotoScreen: PlainScreen,
  ComparePhotosScreen: PlainScreen,
  CalendarTrackerScreen: PlainScreen,
  RoutineSchedulePreview: PlainScreen,
  SingleTrackerScreen: PlainScreen,
  PhotosHistory: PlainScreen,
  NoteScreen: PlainScreen,
  MoodSelectScreen: PlainScreen,
  SkinRatingSelectScreen: PlainScreen,

  // Scanning and submitting
  UniversalScanner: PlainScreen,
  ProductScanHelp: PlainScreen,
  IngredientAnalyzer: PlainScreen,
  BulkProductAnalyzer: PlainScreen,
  AddProductNav: PlainScreen,

  // Lists, history and reviews
  ProductList: PlainScreen,
  ProductListsAll: PlainScreen,
  SearchProductList: PlainScreen,
  SavedCompares: PlainScreen,
  Scans: PlainScreen,
  StoreModeSavedLogs: PlainScreen,
  SubmittedProducts: PlainScreen,
  ProductSearchHistory: PlainScreen,
  ReviewProduct: PlainScreen,
  ReviewsSlide: PlainScreen,
  ReviewsScreen: PlainScreen,
  CompatibilityMatch: PlainScreen,
  CompatibilityMatchRoutine: PlainScreen,
  ProductListEvaluation: PlainScreen,
  RoutineTimelineScreen: PlainScreen,
  RoutineGoalsScreen: PlainScreen,

  // Face scanner
  FaceScanner: PlainScreen,
  FaceScannerResults: PlainScreen,
  FaceScannerComparison: PlainScreen,
  FaceScannerInstructions: PlainScreen,
  FaceDetectorScreen: PlainScreen,
  FaceScannerHistory: PlainScreen,
  FaceScannerDisclaimer: PlainScreen,

  // Reading and programs
  SearchboxContent: PlainScreen,
  ContentList: PlainScreen,
  ContentStory: PlainScreen,
  ContentScreen: PlainScreen,
  SuncareFilters: PlainScreen,
  ContentQuiz: PlainScreen,
  QuizResult: PlainScreen,
  QuizList: PlainScreen,
  ProgramsScreen: PlainScreen,
  CalibrationEvaluation: PlainScreen,
  TrackerDashboard: PlainScreen,
  PhotoDiary: PlainScreen,
  ProgramInProgress: PlainScreen,
  ProgramLesson: PlainScreen,
  FAQ: PlainScreen,
  ProgramLessonCheatsheet: PlainScreen,
  SimpleProgramPage: PlainScreen,
  LogPhaseScreen: PlainScreen,

  // Home, profile and settings
  HomeScreen: PlainScreen,
  Profile: PlainScreen,
  AppSettings: PlainScreen,
  NotificationSettings: PlainScreen,
  FeedbackCard: PlainScreen,
  ShareApp: PlainScreen,
  MissionVelora: PlainScreen,
  LifestyleChoicesScreen: PlainScreen,
  SettingsScreen: PlainScreen,
  SkinConcernsScreen: PlainScreen,
  PartialQuiz: PlainScreen,
  IngredientSelection: PlainScreen,

  // Messages
  Chat: PlainScreen,
  Thread: PlainScreen,
  NewMessage: PlainScreen,
  ChatInterface: PlainScreen,

  WebViewScreen: lazyScreen(() => import('./parts/WebViewScreen').then((module) => module.WebViewScreen)),
};
