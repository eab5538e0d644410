import { initialState } from '@/server-access/endpoints/userRecord';

/** The user's name, empty if none was given: the record then holds a placeholder. */
export const givenName = (name: string | null | undefined): string =>
  name && name !== initialState.name ? name.trim() : '';
