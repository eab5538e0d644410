import { flag, plain, text } from '@/app-shell/navigation/addressParams';
import type { FeatureRoutes } from '@/app-shell/navigation/featureRoute';

type Onboarding = {
  Onboarding: undefined;
  OnboardingResultsScreen: { concerns?: string[] } | undefined;
  OnboardingQuestions: undefined;
};

type Retake = { RetakeTest: undefined };

export type OnboardingRoutes = {
  HomeStack: Onboarding & {
    OnboardingShelfScreen: { fromShelf?: boolean } | undefined;
    WalkthroughAllFeatures: { activeKey?: string } | undefined;
    PersonalizeScreen: undefined;
    FAQScreen: undefined;
  };
  OnboardingStack: Onboarding & {
    OnboardingNextSteps: { from_home?: boolean; isLast?: boolean; from_settings?: boolean } | undefined;
  };
  ExploreStack: Retake;
  ProfileStack: Retake;
};

const onboarding: FeatureRoutes<{ any: Onboarding }>['any'] = {
  Onboarding: { header: 'hidden' },
  OnboardingResultsScreen: { header: 'hidden' },
  OnboardingQuestions: { header: 'hidden' },
};

const retake: FeatureRoutes<{ any: Retake }>['any'] = {
  RetakeTest: { title: 'navbar.retakeTest', address: plain },
};

export const onboardingRoutes: FeatureRoutes<OnboardingRoutes> = {
  HomeStack: {
    ...onboarding,
    OnboardingShelfScreen: { options: { gestureEnabled: false }, address: plain },
    WalkthroughAllFeatures: { header: 'hidden', address: { params: { activeKey: text } } },
    PersonalizeScreen: { opens: 'sheetWithoutSwipe', header: 'floating', address: plain },
    FAQScreen: { opens: 'sheetWithoutSwipe', ground: '$backgroundDefault', address: plain },
  },
  OnboardingStack: {
    ...onboarding,
    Onboarding: { ...onboarding.Onboarding, address: plain },
    OnboardingQuestions: { ...onboarding.OnboardingQuestions, address: plain },
    OnboardingNextSteps: {
      opens: 'sheetWithoutSwipe',
      address: { params: { from_home: flag, isLast: flag, from_settings: flag } },
    },
  },
  ExploreStack: retake,
  ProfileStack: retake,
};
