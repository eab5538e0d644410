import { createHmac, randomUUID, timingSafeEqual } from 'node:crypto';

import type { ServerContext } from '../frame/service';
import { keepSecret } from './keepSecret';

/** Who a valid ID token speaks for. */
export interface CloudUser {
  uid: string;
  email?: string;
  emailVerified: boolean;
  name?: string;
  picture?: string;
  /** "password" or "google.com". */
  provider: string;
  /** Seconds: when the user last proved who they are. A refreshed token keeps it. */
  authTime: number;
}

export interface VerifiedUser extends CloudUser {
  /** Seconds: when the token was signed. */
  issuedAt: number;
}

export interface IdTokens {
  issue(user: CloudUser): string;
  /** The user of a token that this installation signed and that is still valid; else undefined. */
  verify(token: string): VerifiedUser | undefined;
}

export const idTokenSeconds = 3600;

const header = encode({ alg: 'HS256', typ: 'JWT' });

/**
 * Signs and checks the ID tokens of this installation. Every service may create its own: they share the key
 * in the data folder.
 */
export function createIdTokens(context: ServerContext): IdTokens {
  const key = keepSecret(context.dataDir, 'id-token.key');
  const sign = (content: string) => createHmac('sha256', key).update(content).digest();

  return {
    issue(user) {
      const issuedAt = Math.floor(context.now() / 1000);
      const claims = {
        sub: user.uid,
        user_id: user.uid,
        email: user.email,
        email_verified: user.emailVerified,
        name: user.name,
        picture: user.picture,
        auth_time: user.authTime,
        iat: issuedAt,
        exp: issuedAt + idTokenSeconds,
        firebase: { sign_in_provider: user.provider },
        // Two tokens of one second must differ, or the client takes a refreshed token for the old one.
        jti: randomUUID(),
      };
      const content = `${header}.${encode(claims)}`;
      return `${content}.${sign(content).toString('base64url')}`;
    },

    verify(token) {
      const [head, payload, signature, ...rest] = token.split('.');
      if (head !== header || !payload || !signature || rest.length > 0) return undefined;
      const expected = sign(`${head}.${payload}`);
      const given = Buffer.from(signature, 'base64url');
      if (given.length !== expected.length || !timingSafeEqual(given, expected)) return undefined;
      const claims = JSON.parse(Buffer.from(payload, 'base64url').toString('utf8'));
      if (claims.exp * 1000 <= context.now()) return undefined;
      return {
        uid: claims.sub,
        email: claims.email,
        emailVerified: claims.email_verified,
        name: claims.name,
        picture: claims.picture,
        provider: claims.firebase.sign_in_provider,
        authTime: claims.auth_time,
        issuedAt: claims.iat,
      };
    },
  };
}

function encode(value: object): string {
  return Buffer.from(JSON.stringify(value)).toString('base64url');
}
