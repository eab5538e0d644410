import type { User, UserCredential } from 'firebase/auth';

import { loadOnce } from '../loading/loadOnce';
import { settings } from '../settings/settings';
import { hasStoredSession, onSessionFromElsewhere } from './storedSession';

export interface CloudProvider {
  displayName: string | null;
  email: string | null;
  phoneNumber: string | null;
  photoURL: string | null;
  providerId: string;
  uid: string;
}

/** The signed-in account as the app may know it: its profile, never its tokens. */
export interface CloudUser {
  uid: string;
  email: string | null;
  emailVerified: boolean;
  displayName: string | null;
  photoURL: string | null;
  phoneNumber: string | null;
  providerData: CloudProvider[];
  metadata: { creationTime?: string; lastSignInTime?: string };
}

type Listener = (user: CloudUser | null) => void;
type Sdk = typeof import('./authSdk');

const sessionEntry = `firebase:authUser:${settings.cloud.apiKey}:[DEFAULT]`;

const listeners = new Set<Listener>();
let told: CloudUser | null | undefined;
let sdk: Sdk | undefined;

/**
 * The library is a lazily loaded chunk, so that the first screen doesn't wait for it. Sign-in screens call this early
 * to preload it.
 */
export const loadCloudAuth = loadOnce(async () => {
  const loaded = await import('./authSdk');
  sdk = loaded;
  loaded.onAuthStateChanged(loaded.auth, (user) => {
    if (told === undefined || told?.uid !== user?.uid) tell(describe(user));
  });
  return loaded;
});

/** Whether a session is stored; doesn't need the library. */
export const hasStoredAccount = (): boolean => hasStoredSession(sessionEntry);

/**
 * Calls back with the signed-in account, or null, once that is known and after every sign-in and sign-out, in other
 * windows too. Also after a repeated sign-in of the same account.
 */
export function watchCloudUser(listener: Listener): () => void {
  listeners.add(listener);
  const stopWatchingWindows = onSessionFromElsewhere(sessionEntry, () => void loadCloudAuth());
  if (told !== undefined) queueMicrotask(() => listeners.has(listener) && listener(told ?? null));
  else if (hasStoredAccount()) loadCloudAuth().catch(cannotTell);
  else queueMicrotask(() => told === undefined && tell(null));
  return () => {
    stopWatchingWindows();
    listeners.delete(listener);
  };
}

export function currentCloudUser(): CloudUser | null {
  return describe(sdk?.auth.currentUser ?? null);
}

/**
 * The signed-in account's ID token, renewed by the library when it is about to expire, or at once. If the cloud refuses
 * a new one, as after a change of the password, the library signs the user out.
 */
export async function cloudIdToken(isRenewed = false): Promise<string | undefined> {
  return sdk?.auth.currentUser?.getIdToken(isRenewed);
}

/** The refresh token of the signed-in account, with which `isAccountDeleted` asks later. */
export const cloudRefreshToken = (): string => sdk?.auth.currentUser?.refreshToken ?? '';

/** The language of the e-mails that the cloud sends. */
export async function setCloudLanguage(language: string): Promise<void> {
  const { auth } = await loadCloudAuth();
  auth.languageCode = language;
}

export function signInWithEmail(email: string, password: string): Promise<void> {
  return signIn((sdk) => sdk.signInWithEmailAndPassword(sdk.auth, email, password));
}

export function createCloudAccount(email: string, password: string): Promise<void> {
  return signIn((sdk) => sdk.createUserWithEmailAndPassword(sdk.auth, email, password));
}

export function signInWithGoogle(idToken: string): Promise<void> {
  return signIn((sdk) => sdk.signInWithCredential(sdk.auth, sdk.GoogleAuthProvider.credential(idToken)));
}

export async function sendPasswordReset(email: string): Promise<void> {
  const { auth, sendPasswordResetEmail } = await loadCloudAuth();
  await sendPasswordResetEmail(auth, email);
}

/** Sends a mail to the new address; the change takes effect when its link is opened. */
export async function changeCloudEmail(email: string): Promise<void> {
  const { verifyBeforeUpdateEmail } = await loadCloudAuth();
  await verifyBeforeUpdateEmail(signedInUser(), email);
}

/** Signing out with nobody signed in is a success. */
export async function signOutOfCloud(): Promise<void> {
  if (!sdk && !hasStoredAccount()) return;
  const { auth } = await loadCloudAuth();
  await auth.signOut();
}

/**
 * How old a sign-in may be for deleting the account, in seconds: the cloud's limit of five minutes, less the time for
 * deleting the photos.
 */
const latelyAtMost = 4 * 60;

/**
 * Throws the cloud's own error when the user has to sign in again. Compares two times of the cloud, since the device's
 * clock may be wrong.
 */
export async function mustHaveSignedInLately(): Promise<void> {
  const { claims } = await signedInUser().getIdTokenResult(true);
  if (Number(claims.iat) - Number(claims.auth_time) <= latelyAtMost) return;
  throw Object.assign(new Error('The sign-in is too old'), { code: 'auth/requires-recent-login' });
}

/** Deletes the account alone; `deleteCloudUser` also deletes the user's photos and diary. */
export async function removeCloudAccount(): Promise<void> {
  await signedInUser().delete();
}

/** The cloud's code of a failure, such as "auth/wrong-password"; undefined for any other error. */
export function cloudErrorCode(error: unknown): string | undefined {
  const code = (error as { code?: unknown } | null | undefined)?.code;
  return typeof code === 'string' ? code : undefined;
}

async function signIn(call: (sdk: Sdk) => Promise<UserCredential>): Promise<void> {
  const loaded = await loadCloudAuth();
  const before = loaded.auth.currentUser?.uid;
  const { user } = await call(loaded);
  // `onAuthStateChanged` doesn't fire when the same account signs in again, but a screen that failed before is
  // waiting for it.
  if (user.uid === before) tell(describe(user));
}

function signedInUser(): User {
  const user = sdk?.auth.currentUser;
  if (!user) throw new Error('No user logged in');
  return user;
}

function tell(user: CloudUser | null) {
  told = user;
  for (const listener of listeners) listener(user);
}

function cannotTell(error: unknown) {
  console.error('Cannot load the sign-in library:', error);
  tell(null);
}

function describe(user: User): CloudUser;
function describe(user: User | null): CloudUser | null;
function describe(user: User | null): CloudUser | null {
  if (!user) return null;
  const { uid, email, emailVerified, displayName, photoURL, phoneNumber, metadata } = user;
  return {
    uid,
    email,
    emailVerified,
    displayName,
    photoURL,
    phoneNumber,
    providerData: user.providerData.map((provider) => ({
      displayName: provider.displayName,
      email: provider.email,
      phoneNumber: provider.phoneNumber,
      photoURL: provider.photoURL,
      providerId: provider.providerId,
      uid: provider.uid,
    })),
    metadata: { creationTime: metadata.creationTime, lastSignInTime: metadata.lastSignInTime },
  };
}
