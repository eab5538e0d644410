import { entriesOf } from '@/server-access/outbox/entries';
import type { ProfileFields } from '@/server-access/endpoints/userRecord';

/** The kind under which `keepAnswer` has answers wait. */
export const answersKind = 'profileAnswers';

/** What the user has answered on this device and the server's profile lacks. */
export const unsentAnswers = (): Partial<ProfileFields> =>
  Object.assign({}, ...entriesOf<Partial<ProfileFields>>(answersKind).map(({ content }) => content));
