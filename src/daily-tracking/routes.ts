import { day, id, plain, text } from '@/routing/addressParams';
import type { FeatureRoutes } from '@/routing/featureRoute';
import { lazyScreen } from '@/routing/lazyScreen';
import type { LoggedProduct } from '@/routine-core/logs/routineLog';

import type { FaceRegion } from '@/photos/faceRegions';

export type TrackingRoutes = {
  Tabs: { Routines: undefined };
  HomeStack: {
    NoteScreen: { noteId?: number } | undefined;
    MoodSelectScreen: undefined;
    SkinRatingSelectScreen: undefined;
  };
  RoutinesStack: {
    TodayScreen: undefined;
    TakeFacePhotoScreen: { region?: FaceRegion } | undefined;
    /** Compares the photos of two days, at first those of today and of `date`, which is today by default. */
    ComparePhotosScreen: { date?: string } | undefined;
    CalendarTrackerScreen: undefined;
    /** The products of a day, by default today. Without `products`, the screen reads the day's log. */
    RoutineSchedulePreview: { date?: string; products?: LoggedProduct[] } | undefined;
    /** All logs of one kind, by default moods, or only those of one day. */
    SingleTrackerScreen: { mode?: 'mood' | 'notes' | 'skinRating'; filter_date?: string } | undefined;
    PhotosHistory: { filter_date?: string } | undefined;
  };
};

declare module '@/routing/routes' {
  interface FeatureParams {
    'daily-tracking': TrackingRoutes;
  }
}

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
    TodayScreen: { screen: TodayScreen, header: 'clear', address: plain },
    TakeFacePhotoScreen: {
      screen: lazyScreen(() =>
        import('./screens/TakeFacePhotoScreen').then((module) => module.TakeFacePhotoScreen),
      ),
      header: 'clear',
      address: { params: { region: text } },
    },
    ComparePhotosScreen: {
      screen: lazyScreen(() =>
        import('./screens/ComparePhotosScreen').then((module) => module.ComparePhotosScreen),
      ),
      header: 'clear',
      address: { params: { date: day } },
    },
    CalendarTrackerScreen: {
      screen: lazyScreen(() =>
        import('./screens/CalendarTrackerScreen').then((module) => module.CalendarTrackerScreen),
      ),
      opens: 'sheetWithoutSwipe',
      address: plain,
    },
    RoutineSchedulePreview: {
      screen: lazyScreen(() =>
        import('./screens/RoutineSchedulePreview').then((module) => module.RoutineSchedulePreview),
      ),
      opens: 'sheetWithoutSwipe',
      address: { params: { date: day } },
    },
    SingleTrackerScreen: {
      screen: lazyScreen(() =>
        import('./screens/SingleTrackerScreen').then((module) => module.SingleTrackerScreen),
      ),
      opens: 'sheetWithoutSwipe',
      address: { params: { mode: text, filter_date: day } },
    },
    PhotosHistory: {
      screen: lazyScreen(() => import('./screens/PhotosHistory').then((module) => module.PhotosHistory)),
      title: 'routines.photoTracker.title',
      opens: 'sheetWithoutSwipe',
      address: { params: { filter_date: day } },
    },
  },
};
