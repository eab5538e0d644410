import { create } from 'zustand';

import type { FaceRegion } from '@/photos/faceRegions';
import { onLogout } from '@/server-access/accountScope';
import type { FacePhoto, FaceScan } from '@/server-access/endpoints/faceScans';

export interface RegionPhoto {
  /** On the device until it is uploaded, then its download address. */
  photo_url: string;
  /** The uploaded file's name. */
  photo_name?: string;
}

interface FaceScanState {
  /** What is being photographed for the next scan. */
  photos: Readonly<Partial<Record<FaceRegion, RegionPhoto>>>;
  /** The scan that was picked in the history; without one the newest is shown. */
  entry_id: number | null;
  /** The answer to the latest analysis, when it has found no face in the photos: why. */
  failure: string | null;
  /** The user's own profile is shown where it differs from the scan. */
  fromProfile: boolean;
  /** Without an address the region has no photo any more. */
  setPhotos(region: FaceRegion, photo_url?: string, photo_name?: string): void;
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

  setPhotos(region, photo_url, photo_name) {
    const { [region]: _before, ...others } = get().photos;
    set({ photos: photo_url ? { ...others, [region]: { photo_url, photo_name } } : others });
  },
  toggleDataSource: () => set(({ fromProfile }) => ({ fromProfile: !fromProfile })),
  selectFromHistory: ({ id }) => set({ entry_id: id, failure: null }),
  resetState: () => set(store.getInitialState(), true),
}));

// The next user of the phone must not see this one's face.
onLogout(() => faceScanStore.getState().resetState());

export const isUploaded = ({ photo_url }: RegionPhoto): boolean => photo_url.startsWith('http');

export const photoItem = (url: string): FacePhoto => ({
  type: 'image_url',
  image_url: { url, detail: 'high' },
});
