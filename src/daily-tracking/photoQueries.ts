import { queryOptions, useInfiniteQuery, useQuery, type InfiniteData } from '@tanstack/react-query';

import { useUserUID } from '@/account/userHooks';
import { userFolder } from '@/platform/cloud/userPlaces';
import { inBackground } from '@/platform/crash-reports/inBackground';
import { useRoutineProductsStore } from '@/routine-core/store/routineProductsStore';
import { downloadImageFromFirebase } from '@/server-access/cloudFiles';
import { wasCancelled } from '@/server-access/reading';
import type { DayPage } from '@/daily-stats/dayPages';

import { getPhotos, getPhotosPage, type DayPhotos, type PhotoEntry } from './photoDocuments';
import { photoDaysOf } from './photoLogs';

/** Where the photos of a day lie in the cloud's file store. */
export const photoFolder = (uid: string, day: string) => `${userFolder('photo_journal', uid)}/${day}`;

export const todayPhotosKey = (day: string) => ['todayPhotos', day] as const;
export const allPhotosKey = ['allPhotos'] as const;

async function withAddress(folder: string, id: string, photo: PhotoEntry): Promise<[string, PhotoEntry]> {
  if (photo.firebase_uri || !photo.firebase_name) return [id, photo];
  const firebase_uri = await downloadImageFromFirebase(folder, photo.firebase_name).catch(() => '');
  return [id, { ...photo, firebase_uri }];
}

const todayPhotosQuery = (uid: string | null, day: string) =>
  queryOptions({
    queryKey: todayPhotosKey(day),
    queryFn: async (request): Promise<DayPhotos> => {
      const photos = Object.entries(await getPhotos(uid!, day));
      // A new or deleted photo cancels this request, whose stale answer must not be counted.
      if (!wasCancelled(request)) {
        const { add_stat } = useRoutineProductsStore.getState();
        inBackground(add_stat('photos', photos.length, day), 'The photos of a day were not counted');
      }
      const folder = photoFolder(uid!, day);
      return Object.fromEntries(
        await Promise.all(photos.map(([id, photo]) => withAddress(folder, id, photo))),
      );
    },
    enabled: Boolean(uid),
  });

/** The photos of one day. */
export const useTodayPhotos = (day: string) => useQuery(todayPhotosQuery(useUserUID(), day));

/** The photos of one day in the form of the whole photo diary, as a list of days. */
export const useFilteredPhotoDays = (day: string) =>
  useQuery({
    ...todayPhotosQuery(useUserUID(), day),
    select: (photos) => photoDaysOf({ [day]: photos }),
  });

export type PhotoPages = InfiniteData<DayPage<DayPhotos>, string | null>;

const allDays = ({ pages }: PhotoPages) => photoDaysOf(Object.assign({}, ...pages.map(({ days }) => days)));

/** The days with photos, page by page. */
export function useGetAllPhotosQuery() {
  const uid = useUserUID();
  return useInfiniteQuery({
    queryKey: allPhotosKey,
    queryFn: ({ pageParam: lastVisible }) => getPhotosPage(uid!, { lastVisible }),
    initialPageParam: null as string | null,
    getNextPageParam: ({ hasMore, lastVisible }) => (hasMore ? lastVisible : undefined),
    select: allDays,
    enabled: Boolean(uid),
  });
}
