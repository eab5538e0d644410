import { Page } from '@/design-system/page/Page';

import { NextSteps } from '../parts/pages/NextSteps';

/** For those who have left the onboarding without a skin profile, or want a new one. */
export const OnboardingNextSteps = () => (
  <Page isFixed>
    <NextSteps />
  </Page>
);
