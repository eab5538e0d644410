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

/** Google's keys are cached for an hour: new ones are announced long before they sign anything. */
const keysLast = 3_600_000;
const pauseAfterFailure = 10_000;

/** How long requests to Google may take, in milliseconds. */
const patience = { keys: 5000, photo: 15_000 };

const sessionSeconds = 24 * 3600;

/** A part of a token. Whoever forges one may write null in its place. */
const read = (part: string): unknown => JSON.parse(Buffer.from(part, 'base64url').toString()) ?? {};

/** The file at an address of Google; undefined when there is none. */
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
    // Earlier keys stay valid for days. An unknown key may be a new one that couldn't be fetched: refusing its token
    // would tell the app that the account is gone.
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
    // Google doesn't report a changed password, but gives old sessions no new ID tokens. The app sends one at every
    // start, so sessions here can end after a day.
    isInForce: (_, issuedAt) => issuedAt > now() / 1000 - sessionSeconds,
    // Google doesn't report deleted accounts, either. A wrong "true" would let an old token erase the data of an
    // account that still exists.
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
