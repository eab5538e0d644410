import { connectAuthEmulator, initializeAuth } from 'firebase/auth';

import { authPersistence } from './authPersistence';
import { cloudApp, localTwinAddress } from './cloudApp';

/** `getAuth` would ask a foreign host for its sign-in pop-ups; nothing here uses them. */
export const auth = initializeAuth(cloudApp, { persistence: authPersistence });

// In the same tick: a moment later the stored session's token would already be on its way to the real service.
if (localTwinAddress) connectAuthEmulator(auth, localTwinAddress.origin, { disableWarnings: true });

export {
  createUserWithEmailAndPassword,
  GoogleAuthProvider,
  onAuthStateChanged,
  sendPasswordResetEmail,
  signInWithCredential,
  signInWithEmailAndPassword,
  verifyBeforeUpdateEmail,
} from 'firebase/auth';
