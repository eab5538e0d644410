import { crossOriginHeaders, preflightAnswer } from './crossOrigin';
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
