import { storage } from '@/platform/storage/storage';
import { forgetAccount } from '@/server-access/accountScope';

import { useWalkthrough } from './useWalkthrough';

const tours = () => useWalkthrough.getState();

beforeEach(() => tours().resetAll());

test('one tour shows at a time, and closing it is remembered and waits to be sent', () => {
  tours().openModal('nowhere');
  expect(tours().activeKey).toBeNull();
  tours().openModal('collections');
  tours().openModal('daily_tracker');
  expect(tours().activeKey).toBe('collections');
  tours().closeModal();
  expect(tours()).toMatchObject({ activeKey: null, seen: { collections: true } });
  expect(tours().unsent).toHaveProperty('collections', expect.any(String));
  expect(storage.getString('walkthrough')).toContain('collections');
});

test("the server's progress decides what was seen", () => {
  tours().markSeen('routine_player');
  tours().mergeRemote({
    routine_player: false,
    collections: '2026-05-01T08:00:00.000Z',
    product_search: '0',
    whatsNew: ' ',
    compare_products: Number.NaN,
    may_25: '2026-05-01T08:00:00.000Z',
  });
  expect(tours().seen).toEqual({
    routine_player: false,
    collections: true,
    product_search: false,
    whatsNew: false,
    compare_products: false,
    may_25: true,
  });
  expect(tours().unsent).not.toHaveProperty('may_25');
});

test('a user without progress gets all tours as unseen, and the mark of this release', () => {
  tours().markSeen('collections');
  const { collections } = tours().unsent;
  tours().mergeRemote({});
  expect(tours().unsent).toMatchObject({ collections, daily_tracker: false, may_25: expect.any(String) });
  expect(tours().seen).toEqual({ collections: true });
});

test('the next account on the phone starts without the marks of the last one', () => {
  tours().markSeen('collections');
  forgetAccount();
  expect(tours()).toMatchObject({ seen: {}, unsent: {}, activeKey: null });
  expect(storage.getString('walkthrough')).toBeUndefined();
});
