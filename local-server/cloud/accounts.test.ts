import {
  applyActionCode,
  confirmPasswordReset,
  createUserWithEmailAndPassword,
  deleteUser,
  getAdditionalUserInfo,
  GoogleAuthProvider,
  reauthenticateWithCredential,
  EmailAuthProvider,
  sendPasswordResetEmail,
  signInWithCredential,
  signInWithEmailAndPassword,
  updateProfile,
  verifyBeforeUpdateEmail,
} from 'firebase/auth';
import { getDownloadURL, ref, uploadBytes } from 'firebase/storage';

import { openTestCloud } from './openTestCloud';

let cloud: Awaited<ReturnType<typeof openTestCloud>>;

beforeEach(async () => {
  cloud = await openTestCloud();
});
afterEach(() => cloud.close());

const code = (promise: Promise<unknown>) =>
  promise.then(
    () => 'done',
    (error: { code: string }) => error.code,
  );

/** The code of the newest mail's link. */
async function newestLink() {
  const page = await (await fetch(`${cloud.address()}/outbox`)).text();
  return /open\?code=([\w-]+)/.exec(page)?.[1] ?? '';
}

test('somebody registers, comes back after a restart and is known with all details', async () => {
  const first = cloud.phone();
  const { user } = await createUserWithEmailAndPassword(first.auth, 'Ana@Example.com', 'secret1');
  await updateProfile(user, { displayName: 'Ana' });
  await cloud.restart();

  const second = cloud.phone();
  const back = await signInWithEmailAndPassword(second.auth, 'ana@example.com', 'secret1');
  expect(back.user).toMatchObject({ uid: user.uid, email: 'ana@example.com', displayName: 'Ana' });
  expect(back.user.metadata.creationTime).toBeTruthy();

  const before = await back.user.getIdToken();
  expect(await back.user.getIdToken(true)).not.toBe(before);
  expect((await back.user.getIdTokenResult()).signInProvider).toBe('password');
});

test('the ready accounts can sign in', async () => {
  const { auth } = cloud.phone();
  const { user } = await signInWithEmailAndPassword(auth, 'demo@velora.example', 'velora-demo');
  expect(user.uid).toBe('demo-user');
});

test.each([
  [false, 'auth/wrong-password', 'auth/user-not-found', 'auth/user-not-found'],
  [true, 'auth/invalid-credential', 'auth/invalid-credential', 'done'],
])('refusals when accounts are hidden: %s', async (hidesAccounts, wrongPassword, unknown, unknownReset) => {
  await cloud.close();
  cloud = await openTestCloud({ hidesAccounts });
  const { auth } = cloud.phone();
  const demo = 'demo@velora.example';
  expect(await code(signInWithEmailAndPassword(auth, demo, 'wrong'))).toBe(wrongPassword);
  expect(await code(signInWithEmailAndPassword(auth, 'no@velora.example', 'wrong'))).toBe(unknown);
  expect(await code(sendPasswordResetEmail(auth, 'no@velora.example'))).toBe(unknownReset);
  expect(await code(createUserWithEmailAndPassword(auth, demo, 'secret1'))).toBe('auth/email-already-in-use');
  expect(await code(createUserWithEmailAndPassword(auth, 'a@b.example', '12345'))).toBe('auth/weak-password');
  for (const email of ['ana', `${'a'.repeat(250)}@velora.example`])
    expect(await code(createUserWithEmailAndPassword(auth, email, 'secret1'))).toBe('auth/invalid-email');
});

test('nobody registers an address that fills the tokens of its account', async () => {
  const { status } = await fetch(`${cloud.address()}/identitytoolkit.googleapis.com/v1/accounts:signUp`, {
    method: 'POST',
    body: JSON.stringify({ email: `${'a'.repeat(20_000)}@velora.example`, password: 'velora-demo' }),
  });
  expect(status).toBe(413);
});

test('too many wrong passwords close an account for a while', async () => {
  const { auth } = cloud.phone();
  const tryIt = (password: string) => code(signInWithEmailAndPassword(auth, 'new@velora.example', password));
  for (let time = 0; time < 10; time++) expect(await tryIt('wrong')).toBe('auth/wrong-password');
  expect(await tryIt('velora-demo')).toBe('auth/too-many-requests');
  cloud.clock.set(Date.now() + 6 * 60_000);
  expect(await tryIt('velora-demo')).toBe('done');
});

test('wrong passwords that come together are counted as well', async () => {
  const { auth } = cloud.phone();
  const tries = Array.from({ length: 15 }, () =>
    code(signInWithEmailAndPassword(auth, 'new@velora.example', 'wrong')),
  );
  const refused = (await Promise.all(tries)).filter((outcome) => outcome === 'auth/too-many-requests');
  expect(refused).toHaveLength(5);
});

test('the owner of an address takes it back from somebody who registered it first', async () => {
  const { user: stranger } = await createUserWithEmailAndPassword(
    cloud.phone().auth,
    'cy@gmail.example',
    'secret1',
  );
  await verifyBeforeUpdateEmail(stranger, 'stranger@velora.example');
  const change = await newestLink();
  const google = JSON.stringify({ sub: 'g-1', email: 'cy@gmail.example' });
  const owner = await signInWithCredential(cloud.phone().auth, GoogleAuthProvider.credential(google));

  const { auth } = cloud.phone();
  expect(await code(signInWithEmailAndPassword(auth, 'cy@gmail.example', 'secret1'))).toBe(
    'auth/wrong-password',
  );
  expect(await code(applyActionCode(auth, change))).toBe('auth/invalid-action-code');
  expect(await code(stranger.reload())).toBe('auth/user-token-expired');
  expect(await code(owner.user.reload())).toBe('done');

  // Signing in with Google keeps the password that the account's owner has chosen.
  const known = JSON.stringify({ sub: 'g-2', email: 'new@velora.example' });
  await signInWithCredential(cloud.phone().auth, GoogleAuthProvider.credential(known));
  expect(await code(signInWithEmailAndPassword(auth, 'new@velora.example', 'velora-demo'))).toBe('done');
});

test('a forgotten password is replaced through the mail, once, and signs other phones out', async () => {
  const old = cloud.phone();
  const { user } = await signInWithEmailAndPassword(old.auth, 'demo@velora.example', 'velora-demo');
  const { auth } = cloud.phone();
  auth.languageCode = 'de';
  await sendPasswordResetEmail(auth, 'demo@velora.example');
  const link = await newestLink();
  cloud.clock.set(Date.now() + 2000);
  await confirmPasswordReset(auth, link, 'brand-new');

  expect(await code(confirmPasswordReset(auth, link, 'another'))).toBe('auth/invalid-action-code');
  expect(await code(signInWithEmailAndPassword(auth, 'demo@velora.example', 'velora-demo'))).toBe(
    'auth/wrong-password',
  );
  expect(await code(signInWithEmailAndPassword(auth, 'demo@velora.example', 'brand-new'))).toBe('done');
  expect(await code(user.getIdToken(true))).toBe('auth/user-token-expired');
});

test('a new address counts once its mail is confirmed', async () => {
  const { auth } = cloud.phone();
  const { user } = await signInWithEmailAndPassword(auth, 'new@velora.example', 'velora-demo');
  expect(await code(verifyBeforeUpdateEmail(user, 'demo@velora.example'))).toBe('auth/email-already-in-use');
  await verifyBeforeUpdateEmail(user, 'newer@velora.example');
  await user.reload();
  expect(user.email).toBe('new@velora.example');
  await applyActionCode(auth, await newestLink());
  await user.reload();
  expect(user.email).toBe('newer@velora.example');
});

test('deleting an account asks for a recent sign-in; its files and documents are for the app to delete', async () => {
  const { auth, files } = cloud.phone();
  const { user } = await createUserWithEmailAndPassword(auth, 'bo@velora.example', 'secret1');
  cloud.clock.set(Date.now() + 10 * 60_000);
  expect(await code(deleteUser(user))).toBe('auth/requires-recent-login');
  await reauthenticateWithCredential(user, EmailAuthProvider.credential('bo@velora.example', 'secret1'));
  const photo = ref(files, `scans/${user.uid}/x.png`);
  await uploadBytes(photo, new Uint8Array([1]), { contentType: 'image/png' });
  const address = await getDownloadURL(photo);

  await deleteUser(user);
  expect((await fetch(address)).status).toBe(200);
  expect(await code(signInWithEmailAndPassword(auth, 'bo@velora.example', 'secret1'))).toBe(
    'auth/user-not-found',
  );
});

test('the account picker hands an account to the app, and to nobody else', async () => {
  const choose = (target: string) => {
    const query = new URLSearchParams({
      redirect_uri: target,
      state: 's1',
      nonce: 'n1',
      email: 'cy@gmail.example',
    });
    return fetch(`${cloud.address()}/google/choose?${query}`, { redirect: 'manual' });
  };
  expect((await choose('https://elsewhere.example/')).status).toBe(400);

  const location = (await choose('http://localhost:8081/google-return.html')).headers.get('location') ?? '';
  const answer = new URLSearchParams(new URL(location).hash.slice(1));
  expect(answer.get('state')).toBe('s1');
  const idToken = answer.get('id_token') ?? '';
  expect(JSON.parse(idToken)).toMatchObject({ email: 'cy@gmail.example', nonce: 'n1' });

  const signIn = () => signInWithCredential(cloud.phone().auth, GoogleAuthProvider.credential(idToken));
  const first = await signIn();
  expect(getAdditionalUserInfo(first)?.isNewUser).toBe(true);
  const second = await signIn();
  expect(getAdditionalUserInfo(second)?.isNewUser).toBe(false);
  expect(second.user.uid).toBe(first.user.uid);
});
