import { Page } from '@/design-system/page/Page';

import { NextSteps } from '../parts/pages/NextSteps';

/** The ways to a skin profile again, for users who skipped them in the onboarding or want a new profile. */
export const OnboardingNextSteps = () => (
  <Page isFixed>
    <NextSteps />
  </Page>
);
