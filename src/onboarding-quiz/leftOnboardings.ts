/**
 * Route keys of onboardings that were left. The browser's history still has their entries, and "back" would start the
 * onboarding again.
 */
export const leftOnboardings = new Set<string>();
