import { givenName } from '@/account/givenName';
import type { UserDetails } from '@/server-access/endpoints/userRecord';

type Personal = Pick<
  UserDetails,
  'name' | 'dob' | 'gender' | 'lifestyleChoices' | 'initial_shelf_size' | 'user_group'
>;

/** The questions about the user by their pages' keys, each with a check whether its answer is missing. */
export const personalQuestions: Record<string, (user: Personal) => boolean> = {
  introName: ({ name }) => !givenName(name),
  introAge: ({ dob }) => dob == null,
  introGender: ({ gender }) => gender == null,
  introLifestyle: ({ lifestyleChoices }) => !lifestyleChoices?.length,
  shelfSize: ({ initial_shelf_size }) => typeof initial_shelf_size !== 'number',
  userGroups: ({ user_group }) => user_group == null,
};

/** The keys of the unanswered questions, or of all questions if none is left, so that the answers can be changed. */
export function questionsFor(user: Personal): string[] {
  const all = Object.keys(personalQuestions);
  const open = all.filter((key) => personalQuestions[key]!(user));
  return open.length > 0 ? open : all;
}
