import type { IdTokens } from '../../cloud/idTokens';
import { HttpError, type ServerContext, type ServerRequest } from '../../frame/service';
import type { ContentStore, RecordData } from '../contentStore';
import { isRecord } from '../query/bracketNotation';
import type { Viewer } from '../query/filterSql';
import { dataOf } from '../write/writeRecords';
import { createAccount, findAccount, findAccountByUid, sessionOf } from './accounts';
import { createSessionTokens } from './sessionTokens';

const thirtyDays = 30 * 24 * 3600;

export interface Session {
  /** Trades the cloud's ID token for a token of this server, and makes the account at the first time. */
  signIn(request: ServerRequest): Promise<unknown>;
  /** The user whose token the request shows. */
  viewerOf(request: ServerRequest): Viewer;
}

export function createSession(context: ServerContext, store: ContentStore, idTokens: IdTokens): Session {
  const tokens = createSessionTokens(context, Number(process.env.SESSION_SECONDS) || thirtyDays);
  /**
   * Accounts that have never shown their token. When the answer to the first exchange got lost, the next one must
   * still say that the account is new, or its user would never see the onboarding.
   */
  const newcomers = new Set<number>();

  return {
    async signIn(request) {
      const [scheme, idToken = ''] = (request.headers.authorization ?? '').split(' ');
      const user = scheme === 'token' ? idTokens.verify(idToken) : undefined;
      if (!user) throw new HttpError(401, 'The ID token is not valid');
      const device = dataOf(await request.json());

      let account = findAccountByUid(store, user.uid);
      if (!account) {
        account = createAccount(store, user, deviceOf(device));
        newcomers.add(account.id);
      } else if (user.email && user.email !== (JSON.parse(account.data) as RecordData).email) {
        account = store.update('users', account, { email: user.email });
      }
      return {
        jwt: tokens.issue(account.id),
        firstTime: newcomers.has(account.id),
        ...sessionOf(store, account),
      };
    },

    viewerOf(request) {
      const [scheme, token = ''] = (request.headers.authorization ?? '').split(' ');
      const id = scheme === 'Bearer' ? tokens.verify(token) : undefined;
      if (!id || !findAccount(store, id)) throw new HttpError(401, 'Missing or invalid credentials');
      newcomers.delete(id);
      return id;
    },
  };
}

function deviceOf(given: unknown): RecordData {
  const { language, os } = isRecord(given) ? given : {};
  return { language: typeof language === 'string' ? language : null, os: typeof os === 'string' ? os : null };
}
