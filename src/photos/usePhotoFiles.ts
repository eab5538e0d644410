import { useCallback } from 'react';

import { t } from '@/language/t';
import type { userFolders } from '@/platform/cloud/userPlaces';
import { deleteAt, deleteUploadedImage, uploadImageToFirebase } from '@/server-access/cloudFiles';
import { whyItFailed } from '@/server-access/shownReason';
import { showActionError } from '@/server-access/toasts/toasts';

import { useUserUID } from '@/account/userHooks';

/** A folder of photos, such as "scans/". Only these folders are emptied when the account is deleted. */
type PhotoPrefix = `${(typeof userFolders)[number]}/`;

/** Where a user's pictures of one kind lie. */
const folderOf = (prefix: PhotoPrefix, uid: string) => prefix + uid;

export function useUploadImageFirebase(prefix: PhotoPrefix) {
  const uid = useUserUID();
  return useCallback(
    async (
      localAddress: string,
    ): Promise<{ uri: string; name: string } | { uri: null; name?: undefined }> => {
      if (!uid) {
        showActionError('Cannot save photo, no user found');
        return { uri: null };
      }
      const name = `photo_log_${new Date().toISOString().replace(/[.:]/g, '-')}`;
      const uri = await uploadImageToFirebase(localAddress, name, folderOf(prefix, uid));
      return uri ? { uri, name } : { uri: null };
    },
    [prefix, uid],
  );
}

export function useDeleteImageFirebase(prefix: PhotoPrefix) {
  const uid = useUserUID();
  return useCallback(
    async (name: string): Promise<null> => {
      if (uid) await deleteUploadedImage(folderOf(prefix, uid), name);
      return null;
    },
    [prefix, uid],
  );
}

/** Deletes a picture by its download address, as long as that leads into the user's own folder. */
export function useDeleteImageFirebaseByLink(prefix: PhotoPrefix) {
  const uid = useUserUID();
  return useCallback(
    async (link: string): Promise<null> => {
      try {
        if (!uid) throw new Error('No user found');
        await deleteAt(ownFileOf(link, folderOf(prefix, uid)));
      } catch (error) {
        showActionError(t('controls.messages.photoNotDeleted', { reason: whyItFailed(error) }));
      }
      return null;
    },
    [prefix, uid],
  );
}

/** A download address holds the file's whole path, encoded, in its last part; one outside the folder is refused. */
export function ownFileOf(link: string, folder: string): string {
  const lastPart = link.slice(link.lastIndexOf('/') + 1);
  const path = decodeURIComponent(lastPart.split('?', 1)[0] ?? '');
  if (!path.startsWith(`${folder}/`) || path.split('/').includes('..'))
    throw new Error('This photo is not yours');
  return path;
}
