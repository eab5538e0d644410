import { userFolder } from '@/platform/cloud/userPlaces';
import { userDetails } from '@/account/userDetails';
import { t } from '@/language/t';
import type { FaceRegion } from '@/photos/faceRegions';
import { deleteFile, uploadFile } from '@/platform/cloud/files';
import { inBackground } from '@/platform/crash-reports/inBackground';
import { sameAccount } from '@/server-access/accountScope';
import { whyItFailed } from '@/server-access/shownReason';
import { showActionError } from '@/server-access/toasts/toasts';

import { faceScanStore } from './faceScanStore';

const pathOf = (uid: string, name: string) => `${userFolder('faceScanner', uid)}/${name}.png`;

/** Deletes the uploaded file of a photo that no scan needs. */
export function removeFile(name?: string): void {
  const { uid } = userDetails.getState();
  if (uid && name) inBackground(deleteFile(pathOf(uid, name)), 'A photo of a face stays in the cloud');
}

/** Shows a photo in its region at once, and uploads it meanwhile. */
export async function addFacePhoto(region: FaceRegion, local_uri: string): Promise<void> {
  const { photos, setPhotos } = faceScanStore.getState();
  const { uid } = userDetails.getState();
  const stillHere = sameAccount();
  const isWanted = () => stillHere() && faceScanStore.getState().photos[region]?.local_uri === local_uri;
  setPhotos(region, { local_uri });
  removeFile(photos[region]?.photo_name);
  try {
    if (!uid) throw new Error('no user found');
    const photo_name = `photo_log_${new Date().toISOString().replace(/[.:]/g, '-')}`;
    const photo_url = await uploadFile(local_uri, pathOf(uid, photo_name));
    if (isWanted()) setPhotos(region, { local_uri, photo_url, photo_name });
    // The photo was removed or replaced during its upload, so the uploaded file is deleted.
    else if (stillHere()) removeFile(photo_name);
  } catch (error) {
    if (!isWanted()) return;
    setPhotos(region, { local_uri, hasFailed: true });
    showActionError(t('controls.messages.photoNotSaved', { reason: whyItFailed(error) }));
  }
}

export function removeFacePhoto(region: FaceRegion): void {
  const { photos, setPhotos } = faceScanStore.getState();
  setPhotos(region);
  removeFile(photos[region]?.photo_name);
}
