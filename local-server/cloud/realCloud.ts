import { createPublicKey, verify, type JsonWebKey } from 'node:crypto';

import { HttpError, type ServerContext } from '../frame/service';
import type { PhotoReader } from '../photos/photoReader';
import type { AccountChecks, CloudUser } from './idTokens';

/** A Firebase project, in place of the accounts and files on this machine. */
export interface RealCloud extends AccountChecks {
  /** The user of a token that Google signed for this project and that is still valid; else undefined. */
  verify(token: string): Promise<CloudUser | undefined>;
  photoAt: PhotoReader;
}

export interface RealCloudOptions extends Pick<ServerContext, 'now' | 'log'> {
  project: string;
  bucket: string;
  keysFrom?: string;
  filesFrom?: string;
}

type Key = JsonWebKey & { kid: string };

interface Header {
  alg: string;
  kid: string;
}

interface Claims {
  aud: string;
  iss: string;
  sub: string;
  iat: number;
  exp: number;
  auth_time: number;
  email?: string;
  email_verified?: boolean;
  name?: string;
  picture?: string;
  firebase: { sign_in_provider: string };
}

/** Google announces new keys long before it signs with them. */
const keysLast = 3_600_000;
const pauseAfterFailure = 10_000;

/** How long people wait for Google, in milliseconds. */
const patience = { keys: 5000, photo: 15_000 };

/** In seconds. */
const sessionLasts = 24 * 3600;

const read = (part: string) => JSON.parse(Buffer.from(part, 'base64url').toString()) as unknown;

/** What lies at an address of Google; undefined when nothing does. */
async function download(address: string, milliseconds: number): Promise<Buffer | undefined> {
  const answer = await fetch(address, { signal: AbortSignal.timeout(milliseconds) });
  if (answer.status === 429 || answer.status >= 500) throw new Error(`The answer was ${answer.status}`);
  return answer.ok ? Buffer.from(await answer.arrayBuffer()) : undefined;
}

export function connectRealCloud({
  project,
  bucket,
  now,
  log,
  keysFrom = 'https://www.googleapis.com/service_accounts/v1/jwk/securetoken@system.gserviceaccount.com',
  filesFrom = 'https://firebasestorage.googleapis.com',
}: RealCloudOptions): RealCloud {
  let keys: readonly Key[] = [];
  let nextReading = -Infinity;
  let reading: Promise<void> | undefined;
  let failure: HttpError | undefined;

  function cannotReach(what: string, error: unknown): HttpError {
    log(`Google's ${what} can't be read: ${String(error)}`);
    return new HttpError(503, "Google can't be reached. Please try again in a moment.");
  }

  async function readKeys() {
    try {
      const answer = await download(keysFrom, patience.keys);
      const given = (JSON.parse(String(answer)) as { keys?: Key[] }).keys;
      if (!given?.length) throw new Error('The answer holds none');
      keys = given;
      failure = undefined;
      nextReading = now() + keysLast;
    } catch (error) {
      failure = cannotReach('keys', error);
      nextReading = now() + pauseAfterFailure;
    }
  }

  async function keyOf(id: string) {
    if (now() > nextReading) await (reading ??= readKeys().finally(() => (reading = undefined)));
    // Those from before stay good for days. An unknown one may be new: a refusal would say that the account is gone.
    const key = keys.find(({ kid }) => kid === id);
    if (!key && failure) throw failure;
    return key && createPublicKey({ key, format: 'jwk' });
  }

  async function isSigned(token: string, { alg, kid }: Header) {
    const end = token.lastIndexOf('.');
    const key = alg === 'RS256' ? await keyOf(kid) : undefined;
    const signature = Buffer.from(token.slice(end + 1), 'base64url');
    return key !== undefined && verify('RSA-SHA256', Buffer.from(token.slice(0, end)), key, signature);
  }

  function isForUs({ aud, iss, sub, iat, exp }: Claims) {
    const seconds = now() / 1000;
    const isOurs = aud === project && iss === `https://securetoken.google.com/${project}`;
    return isOurs && Boolean(sub) && exp > seconds && iat < seconds + 60;
  }

  return {
    // Google tells no other server that somebody has a new password. Whoever is locked out by it gets no new ID token,
    // and the app shows one at every start.
    isInForce: (_, issuedAt) => issuedAt > now() / 1000 - sessionLasts,
    // Nor whether an account is gone. The app takes a refused token for a sign of that and asks to erase the rest: with
    // an old token, this would also erase an account whose deletion has failed.
    isDeleted: () => false,

    async verify(token) {
      const parts = token.split('.');
      let header: Header;
      let claims: Claims;
      try {
        [header, claims] = parts.slice(0, 2).map(read) as [Header, Claims];
      } catch {
        return undefined;
      }
      if (parts.length !== 3 || !isForUs(claims) || !(await isSigned(token, header))) return undefined;
      return {
        uid: claims.sub,
        email: claims.email,
        emailVerified: claims.email_verified ?? false,
        name: claims.name,
        picture: claims.picture,
        provider: claims.firebase.sign_in_provider,
        authTime: claims.auth_time,
      };
    },

    /** Against SSRF: the address comes from the client, so only the project's own bucket is fetched from. */
    async photoAt(address) {
      if (!URL.canParse(address)) return undefined;
      const { pathname, search } = new URL(address);
      if (!pathname.startsWith(`/v0/b/${bucket}/o/`)) return undefined;
      try {
        return await download(filesFrom + pathname + search, patience.photo);
      } catch (error) {
        throw cannotReach('files', error);
      }
    },
  };
}
