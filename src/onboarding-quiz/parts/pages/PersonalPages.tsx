import type { ComponentType } from 'react';

import { PageSwiper } from '@/design-system/pager/PageSwiper';

import { DateOfBirth } from './DateOfBirth';
import { DiscoveryChannels } from './DiscoveryChannels';
import { Gender } from './Gender';
import { Lifestyle } from './Lifestyle';
import { Name } from './Name';
import { NextSteps } from './NextSteps';
import { OnboardingShelfSize } from './OnboardingShelfSize';
import type { PageProps, PagerRoute } from './pagerRoute';
import { UserGroups } from './UserGroups';

const pages: Record<string, ComponentType<PageProps>> = {
  introName: Name,
  introAge: DateOfBirth,
  introGender: Gender,
  introLifestyle: Lifestyle,
  shelfSize: OnboardingShelfSize,
  userGroups: UserGroups,
  discovery: DiscoveryChannels,
  nextSteps: NextSteps,
};

/** The questions about the user, one on each page, below a progress bar. */
export const PersonalPages = ({ routes }: { routes: PagerRoute[] }) => (
  <PageSwiper
    barType="onboarding"
    routes={routes}
    renderScene={(scene) => {
      const Shown = pages[scene.route.key];
      return Shown && <Shown {...scene} />;
    }}
  />
);
