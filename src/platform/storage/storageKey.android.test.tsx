import { storageKey } from './storageKey';

const mockStore = { kept: null as string | null, getItem: jest.fn(), setItem: jest.fn() };

jest.mock('expo-secure-store', () => ({
  getItem: () => mockStore.getItem(),
  setItem: (_entry: string, key: string) => mockStore.setItem(key),
}));

const fail = () => {
  throw new Error('Could not decrypt the value');
};

beforeEach(() => {
  mockStore.kept = 'old key';
  mockStore.getItem.mockReset().mockImplementation(() => mockStore.kept);
  mockStore.setItem.mockReset().mockImplementation((key: string) => void (mockStore.kept = key));
  jest.spyOn(console, 'warn').mockReturnValue();
});

test('a key that was unreadable for a moment stays', () => {
  mockStore.getItem.mockImplementationOnce(fail);
  expect(storageKey()).toBe('old key');
});

test('one that is unreadable for good is replaced', () => {
  mockStore.getItem.mockImplementation(() => (mockStore.kept === 'old key' ? fail() : mockStore.kept));
  const made = storageKey();
  expect(made).toHaveLength(16);
  expect(storageKey()).toBe(made);
});

test('the app starts without one where none can be kept', () => {
  mockStore.getItem.mockImplementation(fail);
  mockStore.setItem.mockImplementation(fail);
  expect(storageKey()).toBeUndefined();
});
