import { i18n } from '@/language/i18n';
import { t } from '@/language/t';
import { startRequestMetric, type RequestMetric } from '@/platform/metrics/requestMetric';
import { settings } from '@/platform/settings/settings';
import { storage } from '@/platform/storage/storage';

import { onLogout, sameAccount } from './accountScope';
import { HttpError, sendRequest, statusOf, type HttpAnswer, type HttpRequest } from './httpClient';
import { queryString, type StrapiQuery } from './queryString';
import { recordErrorLog } from './reporting/crashLog';
import { hasNewToken, serverToken } from './sessionRenewal';
import { showTextError } from './toasts/toasts';

/** The client of the content server: paths are relative to "/api/", and requests carry the signed-in user's token. */
export const strapiClient = {
  get: <Body>(path: string, query?: StrapiQuery) => send<Body>({ method: 'GET', url: apiURL(path, query) }),
  post: <Body>(path: string, body?: unknown, timeout?: number) =>
    send<Body>({ method: 'POST', url: apiURL(path), body, timeout }),
  put: <Body>(path: string, body?: unknown) => send<Body>({ method: 'PUT', url: apiURL(path), body }),
  delete: <Body>(path: string) => send<Body>({ method: 'DELETE', url: apiURL(path) }),
};

export function apiURL(path: string, query: StrapiQuery = {}): string {
  const parameters = queryString(query);
  return `${settings.serverURL}/api/${path}${parameters && `?${parameters}`}`;
}

/** Escapes the inserted values, which often come from links and notifications, against path traversal. */
export function apiPath(texts: TemplateStringsArray, ...segments: (string | number)[]): string {
  return texts.reduce((path, text, index) => path + pathSegment(segments[index - 1] ?? '') + text);
}

function pathSegment(value: string | number): string {
  const segment = encodeURIComponent(value);
  // "", "." and ".." change the path even when encoded.
  return /^\.{0,2}$/.test(segment) ? '-' : segment;
}

/** Requests that were refused with a new token, too: renewing it again, which is a whole sign-in, wouldn't help. */
const forbidden = new Set<string>();
onLogout(() => forbidden.clear());

/** Renews an expired token after a refusal and repeats the request once. */
async function send<Body>(request: HttpRequest): Promise<HttpAnswer<Body>> {
  const stillHere = sameAccount();
  const token = serverToken();
  const asked = `${request.method} ${request.url.split('?')[0]}`;
  try {
    return await sendWith<Body>(token, request);
  } catch (error) {
    const isRefused = statusOf(error) === 401 || (statusOf(error) === 403 && !forbidden.has(asked));
    // After a sign-out, a refused request isn't repeated: another user may have signed in meanwhile.
    if (!isRefused || !stillHere() || !(await hasNewToken(token)) || !stillHere()) throw error;
  }
  try {
    return await sendWith<Body>(serverToken(), request);
  } catch (error) {
    if (statusOf(error) === 403 && stillHere()) forbidden.add(asked);
    throw error;
  }
}

async function sendWith<Body>(token: string, request: HttpRequest): Promise<HttpAnswer<Body>> {
  const metric = startRequestMetric(request.method ?? 'GET', request.url);
  const headers = { Authorization: `Bearer ${token}`, 'Accept-Language': i18n.getState().language };
  try {
    const answer = await sendRequest<Body>({ ...request, headers });
    stop(metric, answer);
    return answer;
  } catch (error) {
    stop(metric, error instanceof HttpError ? error.response : undefined);
    reportFailure(request.url, error as Error);
    throw error;
  }
}

/** Ends the measurement of a request. An error in it must not fail the request. */
function stop(metric: RequestMetric, answer?: HttpAnswer<unknown>) {
  try {
    const userId = storage.getNumber('user_id');
    const uid = storage.getString('uid');
    if (userId) metric.attribute('userId', String(userId));
    if (uid) metric.attribute('uid', uid);
    metric.stop({ status: answer?.status, contentType: answer?.headers.get('content-type') ?? undefined });
  } catch (error) {
    console.log('Error stopping the HTTP metric:', error);
  }
}

function reportFailure(url: string, error: Error) {
  const response = error instanceof HttpError ? error.response : undefined;
  console.log('Response Error:', error);
  console.log('Error URL:', url);
  // Not reported, because the session log runs in the background and may fail.
  if (url.includes('log-app-open-users')) return;
  const details = { url, status: response?.status, data: response && JSON.stringify(response.data) };
  recordErrorLog(new Error(`Response Error: ${error.message} | Details: ${JSON.stringify(details)}`));
  if (response?.status === 429) showTextError(t('controls.messages.tooFast'));
}
