import { entriesOf } from '@/server-access/outbox/entries';
import type { ProfileFields } from '@/server-access/endpoints/userRecord';

/** The outbox kind of the answers that `keepAnswer` sends. */
export const answersKind = 'profileAnswers';
/** The outbox kind of the changes to the profile's lists that `keepListChange` sends. */
export const listChangesKind = 'profileLists';

/** The ingredients that the user avoids, which may be allergies, and the favourite ones. */
export type IngredientList = 'blacklisted' | 'whitelisted';
export type ProfileList = IngredientList | 'skinConcerns' | 'lifestyleChoices';

export interface ListChange {
  add?: readonly string[];
  remove?: readonly string[];
}

export interface LeftChange extends ListChange {
  list: ProfileList;
}

export function withChange(names: readonly string[], { add = [], remove = [] }: ListChange): string[] {
  const rest = names.filter((name) => !remove.includes(name));
  return [...rest, ...add.filter((name) => !rest.includes(name))];
}

/** The user's answers that still wait in the outbox, so that the server's `profile` lacks them. */
export function unsentAnswers(profile: Partial<ProfileFields>): Partial<ProfileFields> {
  const answers: Partial<ProfileFields> = {};
  for (const { content } of entriesOf<Partial<ProfileFields>>(answersKind)) Object.assign(answers, content);
  for (const { content } of entriesOf<LeftChange>(listChangesKind)) {
    const { list } = content;
    answers[list] = withChange(answers[list] ?? profile[list] ?? [], content);
  }
  return answers;
}
