import { initialState } from '@/server-access/endpoints/userRecord';

/** The record is never without a name: its own says that the user has given none. */
export const givenName = (name: string | null | undefined): string =>
  name && name !== initialState.name ? name.trim() : '';
