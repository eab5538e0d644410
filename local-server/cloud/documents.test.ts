import { signInWithEmailAndPassword } from 'firebase/auth';
import {
  arrayUnion,
  collection,
  deleteField,
  doc,
  documentId,
  FieldPath,
  getCount,
  getDoc,
  getDocs,
  increment,
  limit,
  orderBy,
  query,
  serverTimestamp,
  setDoc,
  startAfter,
  updateDoc,
  where,
  writeBatch,
  type Firestore,
  type Timestamp,
} from 'firebase/firestore/lite';

import { openTestCloud } from './openTestCloud';

let cloud: Awaited<ReturnType<typeof openTestCloud>>;
let documents: Firestore;

beforeEach(async () => {
  cloud = await openTestCloud();
  const phone = cloud.phone();
  await signInWithEmailAndPassword(phone.auth, 'new@velora.example', 'velora-demo');
  documents = phone.documents;
});
afterEach(() => cloud.close());

const photos = (day: string, uid = 'new-user') => doc(documents, 'routine_journal', uid, 'photos', day);
const stats = () => collection(documents, 'routine_journal', 'new-user', 'daily_stats');

test('merging keeps the other fields, whatever characters their names have', async () => {
  const day = photos('2026-01-02');
  const odd = 'photo`1.\\x';
  await setDoc(day, { [odd]: { region: 'chin', tags: ['red'] }, second: { region: 'nose' } });
  await setDoc(day, { 'photo-3': { region: 'cheek' }, second: { note: 'dry' } }, { merge: true });
  expect((await getDoc(day)).data()).toEqual({
    [odd]: { region: 'chin', tags: ['red'] },
    second: { region: 'nose', note: 'dry' },
    'photo-3': { region: 'cheek' },
  });

  await updateDoc(day, new FieldPath(odd), deleteField(), new FieldPath('second', 'region'), deleteField());
  expect((await getDoc(day)).data()).toEqual({ second: { note: 'dry' }, 'photo-3': { region: 'cheek' } });
});

test('a field that the server computes', async () => {
  const day = photos('2026-01-02');
  await setDoc(day, { count: 1, tags: ['a'] });
  await setDoc(
    day,
    { count: increment(2), tags: arrayUnion('a', 'b'), at: serverTimestamp() },
    { merge: true },
  );
  const { at, ...rest } = (await getDoc(day)).data() as { at: Timestamp };
  expect(rest).toEqual({ count: 3, tags: ['a', 'b'] });
  expect(at.toMillis()).toBeGreaterThan(0);
});

test('a batch is written whole or not at all', async () => {
  const batch = writeBatch(documents);
  batch.set(photos('2026-01-02'), { a: 1 });
  batch.update(photos('2026-01-03'), { b: 1 });
  await expect(batch.commit()).rejects.toMatchObject({ code: 'not-found' });
  expect((await getDoc(photos('2026-01-02'))).exists()).toBe(false);
});

test('days are counted, ranged, filtered and paged from the newest', async () => {
  const batch = writeBatch(documents);
  for (let day = 1; day <= 5; day++)
    batch.set(doc(stats(), `2026-01-0${day}`), { routine_done: day % 2 === 1, day });
  await batch.commit();
  const ids = async (...rules: Parameters<typeof query>[1][]) =>
    (await getDocs(query(stats(), ...rules))).docs.map(({ id }) => id.slice(-1)).join('');

  const newestFirst = orderBy(documentId(), 'desc');
  expect(await ids(newestFirst, limit(2))).toBe('54');
  expect(await ids(newestFirst, startAfter('2026-01-04'), limit(2))).toBe('32');
  expect(await ids(where(documentId(), '>=', '2026-01-02'), where(documentId(), '<=', '2026-01-04'))).toBe(
    '234',
  );
  expect(await ids(where('routine_done', '==', true), newestFirst)).toBe('531');
  expect(await ids(where('missing', '!=', 1))).toBe('');
  expect(await ids(orderBy('routine_done'), orderBy('day', 'desc'))).toBe('42531');
  expect((await getCount(query(stats(), where(documentId(), '>', '2026-01-02')))).data().count).toBe(3);
});

test('nobody reads or writes the journal of somebody else, or without an account', async () => {
  const foreign = photos('2026-01-02', 'demo-user');
  await expect(getDoc(foreign)).rejects.toMatchObject({ code: 'permission-denied' });
  await expect(setDoc(foreign, { a: 1 })).rejects.toMatchObject({ code: 'permission-denied' });
  const foreignDays = collection(documents, 'routine_journal', 'demo-user', 'photos');
  await expect(getDocs(foreignDays)).rejects.toMatchObject({ code: 'permission-denied' });
  // Documents in other places are refused: deleting the account wouldn't find them.
  for (const place of [
    ['elsewhere', 'a'],
    ['photos', '2026-01-02', 'deeper', 'a'],
  ])
    await expect(
      setDoc(doc(documents, 'routine_journal', 'new-user', ...place), { a: 1 }),
    ).rejects.toMatchObject({ code: 'permission-denied' });
  documents = cloud.phone().documents;
  await expect(getDoc(photos('2026-01-02'))).rejects.toMatchObject({ code: 'unauthenticated' });
});

test('no request keeps others waiting with a thousand conditions or more than years of diary', async () => {
  await setDoc(photos('2026-01-02'), { a: 1 });
  const conditions = Array.from({ length: 80 }, () => where('a', '==', 1));
  const collected = collection(documents, 'routine_journal', 'new-user', 'photos');
  expect((await getDocs(query(collected, ...conditions.slice(0, 9)))).size).toBe(1);
  await expect(getDocs(query(collected, ...conditions))).rejects.toMatchObject({
    code: 'failed-precondition',
  });
  const depth = new FieldPath(...Array<string>(1500).fill('a'));
  await expect(updateDoc(photos('2026-01-02'), depth, deleteField())).rejects.toMatchObject({
    code: 'failed-precondition',
  });
  const orders = Array.from({ length: 20 }, (_, at) => orderBy(`field${at}`));
  await expect(getDocs(query(collected, ...orders))).rejects.toMatchObject({ code: 'failed-precondition' });

  const writeDay = (day: number, length = 249_000) =>
    setDoc(photos(`day ${day}`), { note: 'x'.repeat(length) });
  await expect(writeDay(0, 251_000)).rejects.toMatchObject({ code: 'failed-precondition' });
  for (let day = 0; day < 40; day += 1) await writeDay(day);
  await expect(writeDay(40)).rejects.toMatchObject({ code: 'failed-precondition' });
  expect((await getDoc(photos('day 40'))).exists()).toBe(false);
  await expect(getDocs(query(collected, orderBy('note')))).rejects.toMatchObject({
    code: 'failed-precondition',
  });
});
