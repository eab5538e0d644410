import { compareStartUp } from '@/compare-evaluate/startUp';
import { trackingStartUp } from '@/daily-tracking/startUp';
import { faceScannerStartUp } from '@/face-scanner/startUp';
import { profileStartUp } from '@/home-profile/startUp';
import { learningStartUp } from '@/learning/startUp';
import { messagingStartUp } from '@/messaging/startUp';
import { onboardingStartUp } from '@/onboarding-quiz/startUp';
import { detailsStartUp } from '@/product-details/startUp';
import { reviewStartUp } from '@/product-reviews/startUp';
import { searchStartUp } from '@/product-search/startUp';
import { submissionStartUp } from '@/product-submission/startUp';
import { routineStartUp } from '@/routine-core/startUp';
import { listsStartUp } from '@/saved-lists/startUp';

import type { FeatureStartUp } from '@/routing/featureStartUp';

export const featureStartUps: FeatureStartUp[] = [
  compareStartUp,
  detailsStartUp,
  faceScannerStartUp,
  learningStartUp,
  listsStartUp,
  messagingStartUp,
  onboardingStartUp,
  profileStartUp,
  reviewStartUp,
  routineStartUp,
  searchStartUp,
  submissionStartUp,
  trackingStartUp,
];
