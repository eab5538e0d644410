import { act, renderHook } from '@testing-library/react';

import { useEntered } from './useEntered';

const form = (saved: string) => renderHook(() => useEntered('routineName', saved));
const hour = 60 * 60 * 1000;

/** Types into a form and reloads the page: a form that is left properly would forget the text. */
function typeAndReload(text: string) {
  const { result, unmount } = form('Winter');
  act(() => result.current[1](text));
  const kept = { ...localStorage };
  unmount();
  expect(localStorage).toHaveLength(0);
  Object.assign(localStorage, kept);
}

test.each([
  ['a reload finds what was typed', 'Winter', 0, 'Winter in the'],
  ['what was saved elsewhere since is newer', 'Travel', 0, 'Travel'],
  ['after an hour nobody remembers it', 'Winter', hour, 'Winter'],
])('%s', (_, saved, later, shown) => {
  typeAndReload('Winter in the');
  const now = Date.now();
  jest.spyOn(Date, 'now').mockReturnValue(now + later);
  const { result, unmount } = form(saved);
  expect(result.current[0]).toBe(shown);
  unmount();
});
