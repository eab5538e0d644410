import type { IdTokens } from '../../cloud/idTokens';
import type { RealCloud } from '../../cloud/realCloud';
import { HttpError, type ServerContext, type ServerRequest } from '../../frame/service';
import { createSignedTokens } from '../../frame/signedTokens';
import { readRow, type ContentStore, type RecordData } from '../contentStore';
import type { Viewer } from '../query/filterSql';
import { dataOf, recordOf, type Given } from '../query/given';
import { createAccount, findAccount, sessionOf } from './accounts';

const thirtyDays = 30 * 24 * 3600;

export interface Session {
  /** Exchanges the cloud's ID token for a token of this server; creates the account on the first sign-in. */
  signIn(request: ServerRequest): Promise<unknown>;
  /** The user whose token the request shows. */
  viewerOf(request: ServerRequest): Viewer;
}

export function createSession(
  context: ServerContext,
  store: ContentStore,
  idTokens: IdTokens | RealCloud,
): Session {
  const tokens = createSignedTokens<{ id: number; uid: string }>(context, 'session-token.key');
  const lifetimeSeconds = Number(process.env.SESSION_SECONDS) || thirtyDays;
  /**
   * Accounts that have never shown their token. When the answer to the first exchange got lost, the next one must
   * still say that the account is new, or its user would never see the onboarding.
   */
  const newcomers = new Set<number>();

  /** The token of a deleted cloud account is still good for one request: the one that erases the user's data here. */
  const isLastRequest = ({ method, path }: ServerRequest, uid: string) =>
    method === 'PUT' && path.replace(/\/$/, '') === '/api/users/me' && idTokens.isDeleted(uid);

  return {
    async signIn(request) {
      const [scheme, idToken = ''] = (request.headers.authorization ?? '').split(' ');
      const user = scheme === 'token' ? await idTokens.verify(idToken) : undefined;
      if (!user) throw new HttpError(401, 'The ID token is not valid');
      const device = dataOf(await request.json());

      let account = findAccount(store, user.uid);
      if (!account) {
        account = createAccount(store, user, deviceOf(device));
        newcomers.add(account.id);
      } else if (user.email && user.email !== readRow(account).email) {
        account = store.update('users', account, { email: user.email });
      }
      return {
        jwt: tokens.sign({ id: account.id, uid: user.uid }, lifetimeSeconds),
        firstTime: newcomers.has(account.id),
        ...sessionOf(store, account),
      };
    },

    viewerOf(request) {
      const [scheme, token = ''] = (request.headers.authorization ?? '').split(' ');
      const claims = scheme === 'Bearer' ? tokens.read(token) : undefined;
      const account = claims && store.find('users', claims.id);
      // Compares the uid, too, because after a restored backup the ids of the newest accounts are given to others.
      const uid = account && readRow(account).uid === claims.uid && claims.uid;
      const isInForce = uid && (idTokens.isInForce(uid, claims.iat) || isLastRequest(request, uid));
      if (!isInForce) throw new HttpError(401, 'Missing or invalid credentials');
      newcomers.delete(account.id);
      return account.id;
    },
  };
}

function deviceOf(given: Given): RecordData {
  const { language, os } = recordOf(given);
  return { language: typeof language === 'string' ? language : null, os: typeof os === 'string' ? os : null };
}
