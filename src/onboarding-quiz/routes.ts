import { flag, plain, text } from '@/routing/addressParams';
import type { FeatureRoutes } from '@/routing/featureRoute';
import { lazyScreen } from '@/routing/lazyScreen';

type Retake = { RetakeTest: undefined };

export type OnboardingRoutes = {
  HomeStack: {
    OnboardingShelfScreen: { fromShelf?: boolean } | undefined;
    WalkthroughAllFeatures: { activeKey?: string } | undefined;
    PersonalizeScreen: undefined;
    FAQScreen: undefined;
  };
  OnboardingStack: {
    Onboarding: undefined;
    OnboardingResultsScreen: { concerns?: string[] } | undefined;
    OnboardingQuestions: undefined;
    OnboardingNextSteps: { from_home?: boolean; isLast?: boolean; from_settings?: boolean } | undefined;
  };
  ExploreStack: Retake;
  ProfileStack: Retake;
};

declare module '@/routing/routes' {
  interface FeatureParams {
    'onboarding-quiz': OnboardingRoutes;
  }
}

/** Pages without the "back" gesture: a swipe between the quiz's cards must not end it when it begins at the edge. */
const page = { header: 'hidden', options: { gestureEnabled: false } } as const;

const WalkthroughAllFeatures = lazyScreen(() =>
  import('./screens/WalkthroughAllFeatures').then((module) => module.WalkthroughAllFeatures),
);

const retake: FeatureRoutes<{ any: Retake }>['any'] = {
  RetakeTest: {
    screen: lazyScreen(() => import('./screens/RetakeTest').then((module) => module.RetakeTest)),
    title: 'navbar.retakeTest',
    address: plain,
  },
};

export const onboardingRoutes: FeatureRoutes<OnboardingRoutes> = {
  HomeStack: {
    OnboardingShelfScreen: {
      screen: lazyScreen(() =>
        import('./screens/OnboardingShelfScreen').then((module) => module.OnboardingShelfScreen),
      ),
      options: { gestureEnabled: false },
      address: plain,
    },
    WalkthroughAllFeatures: {
      screen: WalkthroughAllFeatures,
      header: 'hidden',
      address: { params: { activeKey: text } },
    },
    PersonalizeScreen: {
      screen: lazyScreen(() =>
        import('./screens/PersonalizeScreen').then((module) => module.PersonalizeScreen),
      ),
      opens: 'sheetWithoutSwipe',
      header: 'clear',
      address: plain,
    },
    FAQScreen: {
      screen: WalkthroughAllFeatures,
      opens: 'sheetWithoutSwipe',
      header: 'hidden',
      ground: '$backgroundDefault',
      address: plain,
    },
  },
  OnboardingStack: {
    Onboarding: {
      ...page,
      screen: lazyScreen(() => import('./screens/Onboarding').then((module) => module.Onboarding)),
      address: plain,
    },
    OnboardingResultsScreen: {
      ...page,
      screen: lazyScreen(() =>
        import('./screens/OnboardingResultsScreen').then((module) => module.OnboardingResultsScreen),
      ),
      preload: 'soon',
    },
    OnboardingQuestions: {
      ...page,
      screen: lazyScreen(() =>
        import('./screens/OnboardingQuestions').then((module) => module.OnboardingQuestions),
      ),
      address: plain,
      preload: 'soon',
    },
    OnboardingNextSteps: {
      screen: lazyScreen(() =>
        import('./screens/OnboardingNextSteps').then((module) => module.OnboardingNextSteps),
      ),
      opens: 'sheetWithoutSwipe',
      address: { params: { from_home: flag, isLast: flag, from_settings: flag } },
    },
  },
  ExploreStack: retake,
  ProfileStack: retake,
};
