import { isAskedHere } from '../../frame/crossOrigin';
import { HttpError, type ServerRequest, type Service } from '../../frame/service';
import type { IdTokens } from '../idTokens';
import { createAccountRequests, type AccountRequestOptions, type Fields } from './accountRequests';
import type { AccountStore } from './accountStore';

const accountsPath = '/identitytoolkit.googleapis.com/v1/accounts:';
const tokenPath = '/securetoken.googleapis.com/v1/token';

/** The longest body in bytes: a token, an address and a password. Anybody can send one without signing in. */
const longestBody = 10_000;

/** Sign-up, sign-in and everything else that the cloud's client library asks about accounts. */
export function createAccountService(
  store: AccountStore,
  idTokens: IdTokens,
  options: AccountRequestOptions,
): Service {
  const { token, ...requests } = createAccountRequests(store, idTokens, options);

  return {
    name: 'accounts',
    async handle(request: ServerRequest) {
      const { path, method } = request;
      if (!path.startsWith(accountsPath) && path !== tokenPath) return undefined;
      if (method !== 'POST') throw new HttpError(405, 'Method Not Allowed');
      const body = await request.body(longestBody);
      if (path === tokenPath)
        return { status: 200, body: await token(new URLSearchParams(body.toString('utf8'))) };
      const operation = path.slice(accountsPath.length);
      if (!Object.hasOwn(requests, operation)) throw new HttpError(404, 'OPERATION_NOT_ALLOWED');
      if (operation === 'signInWithIdp' && !isAskedHere(request))
        throw new HttpError(400, 'OPERATION_NOT_ALLOWED');
      const language = String(request.headers['x-firebase-locale'] ?? 'en');
      const answer = requests[operation as keyof typeof requests];
      return { status: 200, body: await answer((await request.json()) as Fields, language) };
    },
  };
}
