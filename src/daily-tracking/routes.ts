import { id, plain } from '@/app-shell/navigation/addressParams';
import type { FeatureRoutes } from '@/app-shell/navigation/featureRoute';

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
    RoutineSchedulePreview: undefined;
    /** The history of moods, notes or skin ratings. */
    SingleTrackerScreen: Record<string, unknown> | undefined;
    PhotosHistory: undefined;
  };
};

export const trackingRoutes: FeatureRoutes<TrackingRoutes> = {
  Tabs: { Routines: { address: plain } },
  HomeStack: {
    NoteScreen: { opens: 'sheetWithoutSwipe', address: { params: { noteId: id } } },
    MoodSelectScreen: { opens: 'sheetWithoutSwipe', address: plain },
    SkinRatingSelectScreen: { opens: 'sheetWithoutSwipe', address: plain },
  },
  RoutinesStack: {
    TodayScreen: { address: plain },
    TakeFacePhotoScreen: { header: 'floating' },
    ComparePhotosScreen: { header: 'clear' },
    CalendarTrackerScreen: { opens: 'sheetWithoutSwipe', address: plain },
    RoutineSchedulePreview: { opens: 'sheetWithoutSwipe', address: plain },
    SingleTrackerScreen: { opens: 'sheetWithoutSwipe' },
    PhotosHistory: { opens: 'sheetWithoutSwipe', address: plain },
  },
};
