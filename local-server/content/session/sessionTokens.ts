import { createHmac, timingSafeEqual } from 'node:crypto';

import { keepSecret } from '../../cloud/keepSecret';
import type { ServerContext } from '../../frame/service';

/** The server's own tokens: they say which account a request belongs to. */
export interface SessionTokens {
  issue(accountId: number): string;
  /** The account's id; undefined for a token that is forged, expired or none at all. */
  verify(token: string): number | undefined;
}

const header = encode({ alg: 'HS256', typ: 'JWT' });

export function createSessionTokens(context: ServerContext, lifetimeSeconds: number): SessionTokens {
  const key = keepSecret(context.dataDir, 'session-token.key');
  const sign = (content: string) => createHmac('sha256', key).update(content).digest();
  const seconds = () => Math.floor(context.now() / 1000);

  return {
    issue(accountId) {
      const content = `${header}.${encode({ id: accountId, iat: seconds(), exp: seconds() + lifetimeSeconds })}`;
      return `${content}.${sign(content).toString('base64url')}`;
    },
    verify(token) {
      const end = token.lastIndexOf('.');
      const given = Buffer.from(token.slice(end + 1), 'base64url');
      const expected = sign(token.slice(0, end));
      if (given.length !== expected.length || !timingSafeEqual(given, expected)) return undefined;
      const { id, exp } = JSON.parse(Buffer.from(token.split('.')[1]!, 'base64url').toString('utf8'));
      return exp > seconds() ? id : undefined;
    },
  };
}

function encode(value: object): string {
  return Buffer.from(JSON.stringify(value)).toString('base64url');
}
