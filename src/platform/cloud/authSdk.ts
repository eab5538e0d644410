import { connectAuthEmulator, initializeAuth } from 'firebase/auth';

import { authPersistence } from './authPersistence';
import { cloudApp, localTwinAddress } from './cloudApp';

/** Not `getAuth`: it loads a script from apis.google.com for pop-ups, which nothing here uses. */
export const auth = initializeAuth(cloudApp, { persistence: authPersistence });

// In the same tick as `initializeAuth`: one tick later the stored session's token would already be sent to the real
// service.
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
