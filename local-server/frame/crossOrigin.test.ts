import { crossOriginHeaders, isAskedHere, preflightAnswer } from './crossOrigin';
import type { ServerRequest } from './service';

const request = (headers: ServerRequest['headers']) => ({ method: 'OPTIONS', headers }) as ServerRequest;

test.each([
  ['http://localhost:8081', 'localhost:4310', true],
  ['http://localhost:8081', '127.0.0.1:4310', true],
  ['http://192.168.1.5:8081', '192.168.1.5:4310', true],
  ['https://elsewhere.example', 'localhost:4310', false],
  ['http://localhost.elsewhere.example', 'localhost:4310', false],
  ['null', 'localhost:4310', false],
])('a page of %s may read answers of %s: %s', (origin, host, isAllowed) => {
  const headers = crossOriginHeaders(request({ origin, host }));
  expect(headers['access-control-allow-origin']).toBe(isAllowed ? origin : undefined);
});

test.each([
  ['127.0.0.1', 'localhost:4310', true],
  ['::ffff:127.0.0.1', '127.0.0.1:4310', true],
  ['::1', '[::1]:4310', true],
  ['192.168.1.7', 'localhost:4310', false],
  // DNS rebinding: the page's host name was pointed at this machine after it had been loaded.
  ['127.0.0.1', 'stranger.example:4310', false],
  ['127.0.0.1', '192.168.1.5:4310', false],
])('a request from %s to %s is asked on the machine itself: %s', (remoteAddress, host, isHere) => {
  expect(isAskedHere({ remoteAddress, headers: { host } } as ServerRequest)).toBe(isHere);
});

test('a preflight names every header that the client wants to send', () => {
  const asked = {
    'access-control-request-method': 'PUT',
    'access-control-request-headers': 'authorization,x-a',
  };
  expect(preflightAnswer(request(asked))?.headers?.['access-control-allow-headers']).toBe(
    'authorization,x-a',
  );
  expect(preflightAnswer(request({}))).toBeUndefined();
});
