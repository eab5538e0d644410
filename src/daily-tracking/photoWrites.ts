import { useMutation } from '@tanstack/react-query';

import { t } from '@/language/t';
import { userDetails } from '@/account/userDetails';
import { localDate } from '@/platform/clock/dayClock';
import { deleteFile } from '@/platform/cloud/files';
import { inBackground } from '@/platform/crash-reports/inBackground';
import { pictureCopies } from '@/platform/pictures/pictureCopies';
import { useRoutineProductsStore } from '@/routine-core/routineProductsStore';
import { uploadImageToFirebase } from '@/server-access/cloudFiles';
import { inTurn } from '@/server-access/inTurn';
import { changeOf, type CacheChange } from '@/server-access/pendingChanges';
import { offerToSendAgain, withdrawOffer } from '@/server-access/refusedWrites';
import { showActionError, showSuccess } from '@/server-access/toasts/toasts';
import { writeOptimistically } from '@/server-access/useOptimisticWrite';

import { addPhoto, deletePhoto, getPhotos, type DayPhotos } from './photoDocuments';
import { photoIdOf, type PhotoLog } from './photoLogs';
import { allPhotosKey, photoFolder, todayPhotosKey, type PhotoPages } from './photoQueries';
import { dropUnfinished, keepUnfinished, type NewPhoto, unfinishedPhotos } from './unfinishedPhotos';

/** The same change for a day's photos and for those of all days; a new day stands on the first page. */
const changesOf = (day: string, change: (photos: DayPhotos) => DayPhotos): CacheChange[] => [
  changeOf<DayPhotos>(todayPhotosKey(day), change),
  changeOf<PhotoPages>(allPhotosKey, (cached) => {
    const home = Math.max(
      0,
      cached.pages.findIndex(({ days }) => Object.hasOwn(days, day)),
    );
    const pages = cached.pages.map((page, number) =>
      number === home ? { ...page, days: { ...page.days, [day]: change(page.days[day] ?? {}) } } : page,
    );
    return { ...cached, pages };
  }),
];

/** Writes to the photos of a day go one after the other, so that a photo can be deleted while it is being saved. */
const turnOf = (day: string) => `photos of ${day}`;

const refetched = (day: string) => [todayPhotosKey(day), allPhotosKey];

/** Asks the database, since not everything that it holds of a day must have been read before. */
function countPhotos(uid: string, day: string): void {
  const count = async () => {
    const photos = Object.keys(await getPhotos(uid, day));
    await useRoutineProductsStore.getState().add_stat('photos', photos.length, day);
  };
  inBackground(inTurn(turnOf(day), count), 'The photos of a day were not counted');
}

const isInDiary = async (uid: string, day: string, id: string) =>
  Object.hasOwn(await getPhotos(uid, day), id);

type StoredPhoto = Pick<PhotoLog, 'id' | 'firebase_name'>;

/** The file goes first: without its entry nobody could find it again. */
async function removeFromCloud(uid: string, day: string, { id, firebase_name }: StoredPhoto): Promise<void> {
  if (firebase_name) await deleteFile(`${photoFolder(uid, day)}/${firebase_name}.png`);
  // Another phone may have been quicker.
  if (await isInDiary(uid, day, id)) await deletePhoto(uid, day, id);
}

async function savePhoto(
  { local_uri, region }: NewPhoto,
  created_at = new Date().toISOString(),
): Promise<void> {
  const { uid } = userDetails.getState();
  if (!uid) {
    showActionError('Cannot save photo, no user found');
    return;
  }
  const day = localDate(created_at);
  const id = photoIdOf(region, created_at);
  const entry = { created_at, region, file_name: id, firebase_name: id };
  keepUnfinished(id, { local_uri, region, created_at });
  await writeOptimistically(
    {
      send: async (uri) => {
        const firebase_uri = await uploadImageToFirebase(uri, id, photoFolder(uid, day));
        if (!firebase_uri) throw new Error('Failed to upload image to Firebase Storage');
        await addPhoto({ ...entry, firebase_uri }, uid);
        return firebase_uri;
      },
      changes: (uri, firebase_uri = uri) =>
        changesOf(day, (photos) => ({ ...photos, [id]: { ...entry, firebase_uri } })),
      refetch: refetched(day),
      thing: () => turnOf(day),
      failure: null,
      onSuccess: () => {
        dropUnfinished(id);
        withdrawOffer(id);
        countPhotos(uid, day);
        inBackground(pictureCopies.removeFile(local_uri), 'A copy of a photo stays on the device');
      },
      onError: (error) => {
        // A part of it may have arrived, and no face lies in the cloud without its owner seeing it.
        const removal = inTurn(turnOf(day), () => removeFromCloud(uid, day, { id, firebase_name: id }));
        inBackground(
          removal.then(() => dropUnfinished(id)),
          'A part of a photo stays in the cloud',
        );
        const saveAgain = () => savePhoto({ local_uri, region }, created_at).catch(() => undefined);
        offerToSendAgain(id, saveAgain, t('controls.messages.photoNotSaved', { reason: String(error) }));
      },
    },
    local_uri,
  );
}

/** Sends the photos that the app was closed upon, as far as the device still has them. */
export async function sendUnfinishedPhotos(): Promise<void> {
  const { uid } = userDetails.getState();
  if (!uid) return;
  for (const [id, { created_at, ...photo }] of Object.entries(unfinishedPhotos())) {
    const day = localDate(created_at);
    const hasArrived = await inTurn(turnOf(day), () => isInDiary(uid, day, id));
    if (hasArrived) dropUnfinished(id);
    else if (await pictureCopies.isThere(photo.local_uri))
      await savePhoto(photo, created_at).catch(() => undefined);
  }
}

/** Removes what arrived of the others: without an entry in the diary their owner could not find it. */
export async function removeUnfinishedPhotos(): Promise<void> {
  const { uid } = userDetails.getState();
  if (!uid) return;
  for (const [id, { created_at }] of Object.entries(unfinishedPhotos())) {
    const day = localDate(created_at);
    await inTurn(turnOf(day), async () => {
      if (!(await isInDiary(uid, day, id))) {
        await deleteFile(`${photoFolder(uid, day)}/${id}.png`);
        showActionError(t('controls.messages.photoLost'));
      }
      dropUnfinished(id);
    });
  }
}

async function removePhoto(day: string, photo: PhotoLog): Promise<void> {
  const { uid } = userDetails.getState();
  if (!uid) {
    showActionError('Cannot delete photo, no user found');
    return;
  }
  await writeOptimistically(
    {
      send: (stored) => removeFromCloud(uid, day, stored),
      changes: ({ id }) => changesOf(day, ({ [id]: _deleted, ...others }) => others),
      refetch: refetched(day),
      thing: () => turnOf(day),
      failure: null,
      onSuccess: () => {
        countPhotos(uid, day);
        withdrawOffer(photo.id);
        inBackground(pictureCopies.forgetShown(photo.photo_url), 'A copy of a photo stays on the device');
        showSuccess(t('routines.history.photoDeleted'));
      },
      onError: (error) => showActionError(t('controls.messages.photoNotDeleted', { reason: String(error) })),
    },
    photo,
  );
}

/** Shows a photo at once and stores it in the cloud, on the day on which it was taken. */
export const useSavePhotoLog = () => useMutation({ mutationFn: (photo: NewPhoto) => savePhoto(photo) });

/** Deletes a photo of the given day wherever it lies, and tells when that is done. */
export const useDeletePhoto = (day: string) =>
  useMutation({ mutationFn: (photo: PhotoLog) => removePhoto(day, photo) });
