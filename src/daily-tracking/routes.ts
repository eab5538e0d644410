import { id, plain } from '@/app-shell/navigation/addressParams';
import type { FeatureRoutes } from '@/app-shell/navigation/featureRoute';
import { lazyScreen } from '@/app-shell/navigation/lazyScreen';
import type { LoggedProduct } from '@/routine-core/routineLog';

export type TrackingRoutes = {
  Tabs: { Routines: undefined };
  HomeStack: {
    NoteScreen: { noteId?: number } | undefined;
    MoodSelectScreen: undefined;
    SkinRatingSelectScreen: undefined;
  };
  RoutinesStack: {
    TodayScreen: undefined;
    TakeFacePhotoScreen: Record<string, unknown> | undefined;
    ComparePhotosScreen: Record<string, unknown> | undefined;
    CalendarTrackerScreen: Record<string, unknown> | undefined;
    RoutineSchedulePreview: { date: string; products?: LoggedProduct[] } | undefined;
    /** The history of moods, notes or skin ratings. */
    SingleTrackerScreen: Record<string, unknown> | undefined;
    PhotosHistory: undefined;
  };
};

const TodayScreen = lazyScreen(() => import('./screens/TodayScreen').then((module) => module.TodayScreen));

export const trackingRoutes: FeatureRoutes<TrackingRoutes> = {
  Tabs: { Routines: { screen: TodayScreen, address: plain, preload: 'soon' } },
  HomeStack: {
    NoteScreen: {
      screen: lazyScreen(() => import('./screens/NoteScreen').then((module) => module.NoteScreen)),
      opens: 'sheetWithoutSwipe',
      address: { params: { noteId: id } },
    },
    MoodSelectScreen: {
      screen: lazyScreen(() =>
        import('./screens/MoodSelectScreen').then((module) => module.MoodSelectScreen),
      ),
      opens: 'sheetWithoutSwipe',
      address: plain,
    },
    SkinRatingSelectScreen: {
      screen: lazyScreen(() =>
        import('./screens/SkinRatingSelectScreen').then((module) => module.SkinRatingSelectScreen),
      ),
      opens: 'sheetWithoutSwipe',
      address: plain,
    },
  },
  RoutinesStack: {
    TodayScreen: { screen: TodayScreen, address: plain },
    TakeFacePhotoScreen: { header: 'floating' },
    ComparePhotosScreen: { header: 'clear' },
    CalendarTrackerScreen: { opens: 'sheetWithoutSwipe', address: plain },
    RoutineSchedulePreview: { opens: 'sheetWithoutSwipe', address: plain },
    SingleTrackerScreen: { opens: 'sheetWithoutSwipe' },
    PhotosHistory: { opens: 'sheetWithoutSwipe', address: plain },
  },
};
