import { create } from 'zustand';

import type { FaceRegion } from '@/photos/faceRegions';
import { inBackground } from '@/platform/crash-reports/inBackground';
import { pictureCopies } from '@/platform/pictures/pictureCopies';
import { onLogout } from '@/server-access/accountScope';
import type { FacePhoto, FaceScan } from '@/server-access/endpoints/faceScans';

export interface RegionPhoto {
  /** On the device: it is shown from there. */
  local_uri: string;
  /** Its download address, once it is uploaded. */
  photo_url?: string;
  /** The uploaded file's name, as long as no scan needs the file. */
  photo_name?: string;
  /** The upload came to nothing; the photo waits for another try. */
  hasFailed?: boolean;
}

type RegionPhotos = Readonly<Partial<Record<FaceRegion, RegionPhoto>>>;

interface FaceScanState {
  /** What is being photographed for the next scan. */
  photos: RegionPhotos;
  /** The scan that was picked in the history; without one the newest is shown. */
  entry_id: number | null;
  /** The answer to the latest analysis, when it has found no face in the photos: why. */
  failure: string | null;
  /** The user's own profile is shown where it differs from the scan. */
  fromProfile: boolean;
  /** Without one the region has no photo any more. */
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

/** Those that can still be shown when the page, and with it the photos on the device, has ended. */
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
