import { HttpError } from './httpClient';
import { shownReason } from './shownReason';

test.each([
  [400, { message: 'List name must be unique', details: {} }, 'List name must be unique'],
  [400, { message: 'price must be a number', details: { errors: [{ path: ['price'] }] } }, undefined],
  [400, { message: 'data can hold 500', details: { limit: 'records' } }, expect.stringMatching(/^You have/)],
  [401, { message: 'Missing or invalid credentials' }, undefined],
  [500, { message: 'Internal Server Error' }, undefined],
])('of a refusal with %i and %j people read %s', (status, error, told) => {
  const response = { status, headers: new Headers(), data: { error } };
  expect(shownReason(new HttpError('Request failed', '/api', response))).toEqual(told);
});
