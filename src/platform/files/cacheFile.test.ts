/*
 * Runs the picture cache against an IndexedDB in memory and a fake `fetch`. A test puts its
 * responders into `answers` by address; any other address fails like a lost network, and `asked`
 * records what was requested. Both are reset before each test, but stored files are not, so the
 * tests use different addresses.
 */
import 'fake-indexeddb/auto';

import { cacheFile, cacheMuxFile } from './cacheFile';
import { hashOf } from './hashOf';

let answers: Record<string, () => Promise<Response>>;
let asked: string[];

beforeEach(() => {
  answers = {};
  asked = [];
  jest.spyOn(console, 'log').mockImplementation(() => undefined);
  jest.spyOn(global, 'fetch').mockImplementation(async (address) => {
    asked.push(String(address));
    const answer = answers[String(address)];
    if (!answer) throw new TypeError('Network request failed');
    return answer();
  });
});

afterEach(() => jest.restoreAllMocks());

/**
 * A function rather than a finished response, because the body of a `Response` can be read only
 * once.
 */
const picture = (text: string) => async () => new Response(text);
const contentOf = async (address: string | null) => (await realFetch(address ?? '')).text();
/**
 * Taken before `beforeEach` puts the fake in place: the cached copies are read through it, so
 * these reads don't count in `asked`.
 */
const realFetch = global.fetch;

test('a picture is fetched once, for all who ask at the same time and for those who ask later', async () => {
  answers = { 'http://pictures/a.png': picture('a') };
  const all = await Promise.all([1, 2, 3].map(() => cacheFile('http://pictures/a.png')));
  // From here on a request would fail, so the later call can only be served from the stored copy.
  answers = {};
  expect(await contentOf((await cacheFile('http://pictures/a.png')) ?? '')).toBe('a');
  expect(new Set(all).size).toBe(1);
  expect(asked).toHaveLength(1);
});

test('equally named pictures of two addresses are two files, however their names are written', async () => {
  answers = { 'http://one/main.png': picture('one'), 'http://two/..%2F..%2Fmain.png?x=1': picture('two') };
  const [one, two] = await Promise.all(Object.keys(answers).map(cacheFile));
  expect([await contentOf(one ?? ''), await contentOf(two ?? '')]).toEqual(['one', 'two']);
});

test('an error page or a broken download is never kept; the address itself serves until the next try', async () => {
  const address = 'http://pictures/late.png';
  // The 502 makes the download throw before anything is written, so the third call finds no file
  // and asks again.
  answers = { [address]: async () => new Response('<html>', { status: 502 }) };
  expect(await cacheFile(address)).toBe(address);
  answers = {};
  expect(await cacheFile(address)).toBe(address);
  answers = { [address]: picture('late') };
  expect(await contentOf(await cacheFile(address))).toBe('late');
});

test('no address gives none, and a thumbnail that leads out of the folder stays where it is', async () => {
  expect([await cacheFile(''), await cacheMuxFile(null)]).toEqual([null, null]);
  answers = { 'http://video/id/thumbnail.png?width=200': picture('still') };
  expect(await contentOf(await cacheMuxFile('http://video/id/thumbnail.png?width=200'))).toBe('still');
  // The last two parts give the path `\..\_x.png`, which `documentPath` rejects for its backslash;
  // the address comes back without a request.
  expect(await cacheMuxFile('http://video/\\..\\/x.png')).toBe('http://video/\\..\\/x.png');
});

test('names stay the same from one version to the next', () => {
  // Stored pictures are found by these hashes: if they changed, existing copies would no longer be
  // found.
  expect([hashOf(''), hashOf('abc')]).toEqual(['811c9dc5', '1a47e90b']);
});
