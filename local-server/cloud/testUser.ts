import type { CloudUser } from './idTokens';

/** Somebody who signed in with a password a while ago. */
export const testUser = (uid: string): CloudUser => ({
  uid,
  email: `${uid}@velora.example`,
  emailVerified: true,
  provider: 'password',
  authTime: 0,
});
