import { HttpError, type ServerRequest } from '../frame/service';
import type { IdTokens } from './idTokens';

/** Whose request this is, by the ID token in its header. */
export function callerOf(request: ServerRequest, idTokens: IdTokens): string {
  const [, token] = /^(?:Bearer|Firebase) (.+)$/.exec(request.headers.authorization ?? '') ?? [];
  const user = token && idTokens.verify(token);
  if (!user) throw new HttpError(401, 'Sign in first');
  return user.uid;
}
