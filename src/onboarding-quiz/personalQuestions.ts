import { givenName } from '@/account/givenName';
import type { UserDetails } from '@/server-access/endpoints/userRecord';

type Personal = Pick<
  UserDetails,
  'name' | 'dob' | 'gender' | 'lifestyleChoices' | 'initial_shelf_size' | 'user_group'
>;

/** What home asks of a user, and whether it still has to. */
export const personalQuestions: Record<string, (user: Personal) => boolean> = {
  introName: ({ name }) => !givenName(name),
  introAge: ({ dob }) => dob == null,
  introGender: ({ gender }) => gender == null,
  introLifestyle: ({ lifestyleChoices }) => !lifestyleChoices?.length,
  shelfSize: ({ initial_shelf_size }) => typeof initial_shelf_size !== 'number',
  userGroups: ({ user_group }) => user_group == null,
};

/** The open questions; for somebody who has answered them all, every one of them again. */
export function questionsFor(user: Personal): string[] {
  const all = Object.keys(personalQuestions);
  const open = all.filter((key) => personalQuestions[key]!(user));
  return open.length > 0 ? open : all;
}
