import { connectFirestoreEmulator, getFirestore, setLogLevel } from 'firebase/firestore/lite';

import { cloudApp, localTwinAddress, portOf } from './cloudApp';

// Silenced, because the library logs failed requests with their whole content, which is the user's diary.
setLogLevel('silent');

export const database = getFirestore(cloudApp);

if (localTwinAddress) {
  connectFirestoreEmulator(database, localTwinAddress.hostname, portOf(localTwinAddress));
}

export {
  collection,
  deleteField,
  doc,
  documentId,
  FieldPath,
  getCount,
  getDoc,
  getDocs,
  limit,
  orderBy,
  query,
  startAfter,
  where,
  writeBatch,
} from 'firebase/firestore/lite';
