import { isValidImageUrl } from './isValidImageUrl';

const address = 'https://shop.example/photo';
const answer = (type: string, status = 200) => ({ status, headers: { 'content-type': type } });

test.each([
  ['a picture', { HEAD: answer('image/png') }, true],
  ['a picture whose server answers no HEAD', { HEAD: answer('', 405), GET: answer('image/webp') }, true],
  ['a page', { HEAD: answer('text/html') }, false],
  ['a missing picture', { HEAD: answer('image/png', 404) }, false],
])('%s', async (_, answers: Partial<Record<string, ReturnType<typeof answer>>>, isValid) => {
  jest
    .spyOn(global, 'fetch')
    .mockImplementation(async (_address, init) => new Response(null, answers[init?.method ?? '']));
  expect(await isValidImageUrl(address)).toBe(isValid);
  jest.restoreAllMocks();
});
