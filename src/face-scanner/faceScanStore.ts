import { create } from 'zustand';

import type { FaceRegion } from '@/photos/faceRegions';
import { inBackground } from '@/platform/crash-reports/inBackground';
import { pictureCopies } from '@/platform/pictures/pictureCopies';
import { onLogout } from '@/server-access/accountScope';
import type { FacePhoto, FaceScan } from '@/server-access/endpoints/faceScans';

export interface RegionPhoto {
  /** The photo's address on the device, from which it is shown. */
  local_uri: string;
  /** The photo's download address, once it is uploaded. */
  photo_url?: string;
  /** The uploaded file's name, as long as no scan needs the file. */
  photo_name?: string;
  /** The upload has failed, and can be tried again. */
  hasFailed?: boolean;
}

type RegionPhotos = Readonly<Partial<Record<FaceRegion, RegionPhoto>>>;

interface FaceScanState {
  /** The photos for the next scan. */
  photos: RegionPhotos;
  /** The scan that was picked in the history; without one the newest is shown. */
  entry_id: number | null;
  /** Why the latest analysis has failed, such as `no_face`. */
  failure: string | null;
  /** Whether the user's own profile is shown where it differs from the scan. */
  fromProfile: boolean;
  /** Sets the photo of a region, or removes it when there is none. */
  setPhotos(region: FaceRegion, photo?: RegionPhoto): void;
  toggleDataSource(): void;
  selectFromHistory(scan: Pick<FaceScan, 'id'>): void;
  resetState(): void;
}

/** What the screens of the face scanner hand to each other. The scans themselves lie in the query cache. */
export const faceScanStore = create<FaceScanState>()((set, get, store) => ({
  photos: {},
  entry_id: null,
  failure: null,
  fromProfile: true,

  setPhotos(region, photo) {
    const { [region]: before, ...others } = get().photos;
    set({ photos: photo ? { ...others, [region]: photo } : others });
    if (before && before.local_uri !== photo?.local_uri) forget(before);
  },
  toggleDataSource: () => set(({ fromProfile }) => ({ fromProfile: !fromProfile })),
  selectFromHistory: ({ id }) => set({ entry_id: id, failure: null }),
  resetState() {
    Object.values(get().photos).forEach(forget);
    set(store.getInitialState(), true);
  },
}));

const forget = ({ local_uri }: RegionPhoto) =>
  inBackground(pictureCopies.removeFile(local_uri), 'A copy of a photo stays on the device');

// The next user of the phone must not see this one's face.
onLogout(() => faceScanStore.getState().resetState());

/** The photos that can still be shown after a reload, since they are uploaded; the device's copies are gone then. */
export const uploadedPhotos = (photos: RegionPhotos): RegionPhotos =>
  Object.fromEntries(
    Object.entries(photos).flatMap(([region, photo]) =>
      photo.photo_url ? [[region, { ...photo, local_uri: photo.photo_url }]] : [],
    ),
  );

export const photoItem = (url: string): FacePhoto => ({
  type: 'image_url',
  image_url: { url, detail: 'high' },
});
