import { connectStorageEmulator, getStorage } from 'firebase/storage';

import { cloudApp, localTwinAddress, portOf } from './cloudApp';

export const files = getStorage(cloudApp);

// By default, failed requests are silently repeated for two minutes, and uploads for ten.
files.maxOperationRetryTime = 10_000;
files.maxUploadRetryTime = 60_000;

if (localTwinAddress) connectStorageEmulator(files, localTwinAddress.hostname, portOf(localTwinAddress));

export { deleteObject, getDownloadURL, list, ref, uploadBytes } from 'firebase/storage';
