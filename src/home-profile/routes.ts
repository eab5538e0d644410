import { type AddressParam, plain, text } from '@/routing/addressParams';
import type { FeatureRoutes } from '@/routing/featureRoute';
import { lazyScreen } from '@/routing/lazyScreen';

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
    SettingsScreen: { eKey: EditedField };
    SkinConcernsScreen: undefined;
    PartialQuiz: undefined;
    IngredientSelection: { eKey?: string } | undefined;
  };
};

declare module '@/routing/routes' {
  interface FeatureParams {
    'home-profile': ProfileRoutes;
  }
}

const editedFields = ['age', 'gender', 'melaninLevel', 'skinType'] as const;
export type EditedField = (typeof editedFields)[number];

const known = (value: unknown) => editedFields.find((field) => field === value);
/** The profile field to edit, as an address parameter. Unknown fields are refused: their screen would be empty. */
const editedField: AddressParam = { read: known, write: known };

const Profile = lazyScreen(() => import('./screens/Profile').then((module) => module.Profile));

export const profileRoutes: FeatureRoutes<ProfileRoutes> = {
  Tabs: {
    HomeTab: {
      screen: lazyScreen(() => import('./screens/HomeScreen').then((module) => module.HomeScreen)),
      address: plain,
      preload: 'start',
    },
    ProfileTab: { screen: Profile, address: plain, preload: 'soon' },
  },
  ProfileStack: {
    Profile: { screen: Profile, header: 'hidden', address: plain },
    Settings: {
      screen: lazyScreen(() => import('./screens/AppSettings').then((module) => module.AppSettings)),
      title: 'navbar.appSettings',
      address: plain,
    },
    NotificationSettings: {
      screen: lazyScreen(() =>
        import('./screens/NotificationSettings').then((module) => module.NotificationSettings),
      ),
      title: 'navbar.notificationSettings',
      address: plain,
    },
    FeedbackCard: {
      screen: lazyScreen(() => import('./screens/FeedbackCard').then((module) => module.FeedbackCard)),
      title: 'settingspage.rateUs',
      address: plain,
    },
    ShareApp: {
      screen: lazyScreen(() => import('./screens/ShareApp').then((module) => module.ShareApp)),
      title: 'shareApp.title',
      address: plain,
    },
    MissionVelora: {
      screen: lazyScreen(() => import('./screens/MissionVelora').then((module) => module.MissionVelora)),
      opens: 'sheetWithoutSwipe',
      header: 'hidden',
      address: plain,
    },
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
      address: { params: { eKey: editedField }, required: ['eKey'] },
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
      address: { params: { eKey: text } },
    },
  },
};
