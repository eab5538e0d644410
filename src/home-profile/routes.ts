import { plain, text } from '@/app-shell/navigation/addressParams';
import type { FeatureRoutes } from '@/app-shell/navigation/featureRoute';
import { lazyScreen } from '@/app-shell/navigation/lazyScreen';

export type ProfileRoutes = {
  Tabs: { HomeTab: undefined; ProfileTab: undefined };
  ProfileStack: {
    Profile: undefined;
    Settings: undefined;
    NotificationSettings: undefined;
    FeedbackCard: undefined;
    ShareApp: undefined;
    MissionVelora: undefined;
    LifestyleChoicesScreen: undefined;
    SettingsScreen: { eKey: string };
    SkinConcernsScreen: undefined;
    PartialQuiz: undefined;
    IngredientSelection: { eKey?: string } | undefined;
  };
};

const keyed = { params: { eKey: text }, required: ['eKey'] };

export const profileRoutes: FeatureRoutes<ProfileRoutes> = {
  Tabs: {
    HomeTab: {
      screen: lazyScreen(() => import('./screens/HomeScreen').then((module) => module.HomeScreen)),
      address: plain,
      preload: 'start',
    },
    ProfileTab: { address: plain },
  },
  ProfileStack: {
    Profile: { header: 'hidden', address: plain },
    Settings: { title: 'navbar.appSettings', address: plain },
    NotificationSettings: { title: 'navbar.notificationSettings', address: plain },
    FeedbackCard: { title: 'settingspage.rateUs', address: plain },
    ShareApp: { title: 'shareApp.title', address: plain },
    MissionVelora: { opens: 'sheetWithoutSwipe', header: 'hidden', address: plain },
    LifestyleChoicesScreen: {
      screen: lazyScreen(() =>
        import('./screens/LifestyleChoicesScreen').then((module) => module.LifestyleChoicesScreen),
      ),
      opens: 'closablePage',
      header: 'floating',
      address: plain,
    },
    SettingsScreen: {
      screen: lazyScreen(() => import('./screens/SettingsScreen').then((module) => module.SettingsScreen)),
      opens: 'closablePage',
      header: 'floating',
      address: keyed,
    },
    SkinConcernsScreen: {
      screen: lazyScreen(() =>
        import('./screens/SkinConcernsScreen').then((module) => module.SkinConcernsScreen),
      ),
      opens: 'closablePage',
      header: 'floating',
      address: plain,
    },
    PartialQuiz: {
      screen: lazyScreen(() => import('./screens/PartialQuiz').then((module) => module.PartialQuiz)),
      opens: 'closablePage',
      address: plain,
    },
    IngredientSelection: {
      screen: lazyScreen(() =>
        import('./screens/IngredientSelection').then((module) => module.IngredientSelection),
      ),
      opens: 'closablePage',
      header: 'hidden',
      address: { params: keyed.params },
    },
  },
};
