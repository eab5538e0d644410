import { randomUUID } from 'node:crypto';

import type { ServerContext } from '../frame/service';
import { createSignedTokens } from '../frame/signedTokens';

/** The user named in a valid ID token. */
export interface CloudUser {
  uid: string;
  email?: string;
  emailVerified: boolean;
  name?: string;
  picture?: string;
  /** How the user signed in: "password" or "google.com". */
  provider: string;
  /** In seconds: when the user last signed in with a password or Google. Refreshed tokens keep this time. */
  authTime: number;
}

export interface IdTokens extends AccountChecks {
  issue(user: CloudUser): string;
  /** The user of a token that this installation signed and that is still valid; else undefined. */
  verify(token: string): CloudUser | undefined;
}

export interface AccountChecks {
  /** Whether a token issued at that second is still valid: a deleted account or a changed password revokes it. */
  isInForce(uid: string, issuedAt: number): boolean;
  isDeleted(uid: string): boolean;
}

const allStand: AccountChecks = { isInForce: () => true, isDeleted: () => false };

export const idTokenSeconds = 3600;

/** What the cloud's client library reads in a token. */
interface IdClaims {
  sub: string;
  user_id: string;
  email?: string;
  email_verified: boolean;
  name?: string;
  picture?: string;
  auth_time: number;
  firebase: { sign_in_provider: string };
  jti: string;
}

/** Signs and checks the ID tokens of this installation, with the key that lies in its data folder. */
export function createIdTokens(
  context: ServerContext,
  { isInForce, isDeleted }: AccountChecks = allStand,
): IdTokens {
  const tokens = createSignedTokens<IdClaims>(context, 'id-token.key');
  return {
    isInForce,
    isDeleted,

    issue({ uid, email, emailVerified, name, picture, provider, authTime }) {
      const claims = {
        sub: uid,
        user_id: uid,
        email,
        email_verified: emailVerified,
        name,
        picture,
        auth_time: authTime,
        firebase: { sign_in_provider: provider },
        // Two tokens of one second must differ, or the client takes a refreshed token for the old one.
        jti: randomUUID(),
      };
      return tokens.sign(claims, idTokenSeconds);
    },

    verify(token) {
      const claims = tokens.read(token);
      if (!claims || !isInForce(claims.sub, claims.iat)) return undefined;
      return {
        uid: claims.sub,
        email: claims.email,
        emailVerified: claims.email_verified,
        name: claims.name,
        picture: claims.picture,
        provider: claims.firebase.sign_in_provider,
        authTime: claims.auth_time,
      };
    },
  };
}
