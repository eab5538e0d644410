import { useMutation } from '@tanstack/react-query';

import { t } from '@/language/t';
import { userDetails } from '@/account/userDetails';
import type { FaceRegion } from '@/photos/faceRegions';
import { localDate } from '@/platform/clock/dayClock';
import { deleteFile, uploadFile } from '@/platform/cloud/files';
import { inBackground } from '@/platform/crash-reports/inBackground';
import { pictureCopies } from '@/platform/pictures/pictureCopies';
import { useRoutineProductsStore } from '@/routine-core/store/routineProductsStore';
import { inTurn } from '@/server-access/inTurn';
import { createOutbox } from '@/server-access/outbox/createOutbox';
import { changeOf, type CacheChange } from '@/server-access/pendingChanges';
import { whyItFailed } from '@/server-access/shownReason';
import { showActionError, showSuccess } from '@/server-access/toasts/toasts';
import { writeOptimistically } from '@/server-access/useOptimisticWrite';

import { addPhoto, deletePhoto, getPhotos, type DayPhotos, type PhotoEntry } from './photoDocuments';
import { photoIdOf, type PhotoLog } from './photoLogs';
import { allPhotosKey, photoFolder, todayPhotosKey, type PhotoPages } from './photoQueries';

/**
 * The same optimistic change for a day's photos and for the pages of all days; a new day goes onto the first page.
 */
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

/** Names the queue for writes to a day's photos, so that a deletion waits for the upload of the same photo. */
const queueOf = (day: string) => `photos of ${day}`;

const refetched = (day: string) => [todayPhotosKey(day), allPhotosKey];

/** Counts in the database, because the cache may not have all of the day's photos. */
function countPhotos(day: string): void {
  const { uid } = userDetails.getState();
  const count = async () => {
    if (!uid) return;
    const photos = Object.keys(await getPhotos(uid, day));
    await useRoutineProductsStore.getState().add_stat('photos', photos.length, day);
  };
  inBackground(inTurn(queueOf(day), count), 'The photos of a day were not counted');
}

const isInDiary = async (uid: string, day: string, id: string) =>
  Object.hasOwn(await getPhotos(uid, day), id);

type StoredPhoto = Pick<PhotoLog, 'id' | 'firebase_name'>;

/** The file is deleted before its database entry, which is the only reference to it. */
async function removeFromCloud(uid: string, day: string, { id, firebase_name }: StoredPhoto): Promise<void> {
  if (firebase_name) await deleteFile(`${photoFolder(uid, day)}/${firebase_name}.png`);
  // Another phone may have deleted the entry already, and `deletePhoto` rejects then.
  if (await isInDiary(uid, day, id)) await deletePhoto(uid, day, id);
}

interface TakenPhoto {
  /** The address of the photo on the device, as the only element. */
  photos: string[];
  region: FaceRegion;
  /** The moment at which the photo was taken. */
  created_at: string;
  /**
   * The local date on which the photo was taken. Without it, an upload in another time zone could file the photo under
   * another day.
   */
  day?: string;
}

const idOf = ({ region, created_at }: TakenPhoto) => photoIdOf(region, created_at);
const dayOf = ({ day, created_at }: TakenPhoto) => day ?? localDate(created_at);

/** Outbox of new photos. Its answer is null when the device no longer has the photo. */
export const takenPhotos = createOutbox<TakenPhoto, PhotoEntry | null>({
  kind: 'photos',
  async send(photo) {
    const { region, created_at, photos } = photo;
    const [id, day] = [idOf(photo), dayOf(photo)];
    const { uid } = userDetails.getState();
    if (!uid) throw new Error('no user found');
    if (!photos[0] || !(await pictureCopies.isThere(photos[0]))) {
      await removeFromCloud(uid, day, { id, firebase_name: id });
      showActionError(t('controls.messages.photoLost'));
      return null;
    }
    const firebase_uri = await uploadFile(photos[0], `${photoFolder(uid, day)}/${id}.png`);
    const entry = { created_at, region, file_name: id, firebase_name: id, firebase_uri };
    await addPhoto(entry, uid, day);
    return entry;
  },
  queue: (photo) => queueOf(dayOf(photo)),
  changes(photo, answer) {
    if (answer === null) return [];
    const [id, { region, created_at, photos }] = [idOf(photo), photo];
    const underway = { created_at, region, file_name: id, firebase_name: id, firebase_uri: photos[0] ?? '' };
    return changesOf(dayOf(photo), (others) => ({ ...others, [id]: answer ?? underway }));
  },
  refetch: (photo) => refetched(dayOf(photo)),
  onSuccess: (_, photo) => countPhotos(dayOf(photo)),
  onError(_, photo) {
    const { uid } = userDetails.getState();
    if (!uid) return;
    // The upload may have got through in part: without this cleanup, a photo of the user's face would stay in the
    // cloud where the user can't see it.
    const [id, day] = [idOf(photo), dayOf(photo)];
    const removal = inTurn(queueOf(day), () => removeFromCloud(uid, day, { id, firebase_name: id }));
    inBackground(removal, 'A part of a photo stays in the cloud');
  },
  failure: (error) => t('controls.messages.photoNotSaved', { reason: whyItFailed(error) }),
});

export interface NewPhoto {
  /** The address of the picture on the device. */
  local_uri: string;
  region: FaceRegion;
}

function savePhoto({ local_uri, region }: NewPhoto): Promise<unknown> {
  const now = new Date();
  const photo = { photos: [local_uri], region, created_at: now.toISOString(), day: localDate(now) };
  return takenPhotos.add(photo, { key: idOf(photo) });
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
      queue: () => queueOf(day),
      failure: null,
      onSuccess: () => {
        countPhotos(day);
        takenPhotos.discard(photo.id);
        inBackground(pictureCopies.forgetShown(photo.photo_url), 'A copy of a photo stays on the device');
        showSuccess(t('routines.history.photoDeleted'));
      },
      onError: (error) =>
        showActionError(t('controls.messages.photoNotDeleted', { reason: whyItFailed(error) })),
    },
    photo,
  );
}

/** Shows a photo at once and stores it in the cloud, on the day on which it was taken. */
export const useSavePhotoLog = () => useMutation({ mutationFn: (photo: NewPhoto) => savePhoto(photo) });

/** Deletes a photo of the given day wherever it lies, and tells when that is done. */
export const useDeletePhoto = (day: string) =>
  useMutation({ mutationFn: (photo: PhotoLog) => removePhoto(day, photo) });
