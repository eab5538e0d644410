import type { ProfileFields } from '@/server-access/endpoints/userRecord';

/** What a new user should do, in this order. */
export const firstSteps = ['whatsNew', 'skinQuiz', 'personalize', 'shelf', 'routine'] as const;
export type FirstStep = (typeof firstSteps)[number];

const usualShelf = 10;

/** How many products make a complete shelf: as many as the user said to have. */
export const shelfTarget = ({ initial_shelf_size }: Pick<ProfileFields, 'initial_shelf_size'>) =>
  initial_shelf_size ?? usualShelf;

interface KnownUser extends Pick<
  ProfileFields,
  'skinType' | 'dob' | 'gender' | 'initial_shelf_size' | 'user_group' | 'lifestyleChoices'
> {
  routine: unknown;
}

interface Progress {
  /** Whether the account is in its first week, when the tour of what is new would make no sense. */
  isFirstWeek: boolean;
  hasSeenNews: boolean;
  shelfCount: number;
}

/** The steps that concern the user, each with whether it is done. */
export function stepsOf(user: KnownUser, { isFirstWeek, hasSeenNews, shelfCount }: Progress) {
  const { dob, gender, user_group, lifestyleChoices, initial_shelf_size } = user;
  const isDone: Record<FirstStep, boolean> = {
    whatsNew: hasSeenNews,
    skinQuiz: Boolean(user.skinType),
    // The name isn't checked, because giving one is optional.
    personalize:
      Boolean(user_group && dob && gender) &&
      typeof initial_shelf_size === 'number' &&
      lifestyleChoices.length > 0,
    shelf: shelfCount >= shelfTarget(user),
    routine: Boolean(user.routine),
  };
  return firstSteps
    .filter((step) => step !== 'whatsNew' || !isFirstWeek)
    .map((step) => ({ step, isCompleted: isDone[step] }));
}
