import { createHmac, randomBytes, timingSafeEqual } from 'node:crypto';
import { mkdirSync, readFileSync, renameSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import type { ServerContext } from './service';

export interface SignedTokens<Claims extends object> {
  sign(claims: Claims, lifetimeSeconds: number): string;
  /** The claims of a token; undefined when it is forged, expired or none at all. */
  read(token: string): (Claims & SigningTimes) | undefined;
}

/** Times in seconds with fractions, so that a new password also revokes tokens signed within the same second. */
interface SigningTimes {
  iat: number;
  exp: number;
}

const header = encode({ alg: 'HS256', typ: 'JWT' });

/** Tokens that only this installation can sign. Services with the same key name read each other's tokens. */
export function createSignedTokens<Claims extends object>(
  context: ServerContext,
  keyName: string,
): SignedTokens<Claims> {
  const key = keepSecret(context.dataDir, keyName);
  const signatureOf = (content: string) => createHmac('sha256', key).update(content).digest();

  return {
    sign(claims, lifetimeSeconds) {
      const iat = context.now() / 1000;
      const content = `${header}.${encode({ ...claims, iat, exp: iat + lifetimeSeconds })}`;
      return `${content}.${signatureOf(content).toString('base64url')}`;
    },

    read(token) {
      const [head, payload, signature, ...rest] = token.split('.');
      if (head !== header || !payload || !signature || rest.length > 0) return undefined;
      const expected = signatureOf(`${head}.${payload}`);
      const given = Buffer.from(signature, 'base64url');
      if (given.length !== expected.length || !timingSafeEqual(given, expected)) return undefined;
      const claims = JSON.parse(Buffer.from(payload, 'base64url').toString('utf8'));
      return claims.exp * 1000 > context.now() ? claims : undefined;
    },
  };
}

function encode(value: object): string {
  return Buffer.from(JSON.stringify(value)).toString('base64url');
}

const keyBytes = 32;

/** The signing key: 32 random bytes, made on the first start of an installation and kept in its data folder. */
function keepSecret(dataDir: string, name: string): Buffer {
  const folder = join(dataDir, 'cloud');
  const path = join(folder, name);
  // A power cut can leave an empty file, and with an empty key anybody could sign tokens.
  if (statSync(path, { throwIfNoEntry: false })?.size !== keyBytes) {
    mkdirSync(folder, { recursive: true });
    // The key is written to a temporary file and renamed, so that a crash can't leave half of it.
    writeFileSync(`${path}.new`, randomBytes(keyBytes), { mode: 0o600, flush: true });
    renameSync(`${path}.new`, path);
  }
  return readFileSync(path);
}
