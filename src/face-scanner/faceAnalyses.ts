import { userDetails } from '@/account/userDetails';
import { i18n } from '@/language/i18n';
import { t } from '@/language/t';
import { showAlert } from '@/design-system/overlays/showAlert';
import { faceRegions } from '@/photos/faceRegions';
import { inBackground } from '@/platform/crash-reports/inBackground';
import {
  type DimensionValues,
  recalculateDimensionOnConcernChange,
} from '@/product-knowledge/skin/skinDimensions';
import type { ConcernDimension } from '@/product-knowledge/skin/skinModel';
import { createFaceScan, getFaceScans, type FaceScan } from '@/server-access/endpoints/faceScans';
import { createOutbox } from '@/server-access/outbox/createOutbox';

import { photosOf, readAnalysis } from './faceAnalysis';
import { removeFile } from './facePhotoFiles';
import { faceScanStore, photoItem } from './faceScanStore';
import { faceScansKey, isMainScan, withScan } from './scanQueries';

interface SentPhotos {
  /** The addresses of the uploaded photos, in the order of the regions. */
  urls: string[];
  language: string;
}

/**
 * Outbox for photos to analyze. The analysis goes on when the network breaks or the app is closed: its scan is then
 * found on the server, and still updates the profile.
 */
export const faceAnalyses = createOutbox<SentPhotos, FaceScan>({
  kind: 'faceAnalyses',
  async send({ urls, language }) {
    const input = urls.map(photoItem);
    const { data } = await createFaceScan({ data: { content: input, language } });
    if (!data.output) throw new Error('The analysis has no result');
    const { entry_id: id, output, reason } = data;
    return { id, input, output, reason, createdAt: new Date().toISOString() };
  },
  async findSent({ urls }) {
    const { data } = (await getFaceScans()).data;
    // The address of the first photo identifies the scan, since each upload has its own.
    return (data ?? []).filter((scan) => isMainScan(scan) && photosOf(scan.input)[0] === urls[0]);
  },
  changes: (_, scan) => [withScan(scan)],
  refetch: () => [faceScansKey],
  onSuccess(scan) {
    if (readAnalysis(scan.output)) takeIntoProfile(scan);
    else faceScanStore.setState({ failure: scan.reason ?? 'error' });
  },
  onRefusal: () => faceScanStore.setState({ failure: 'error' }),
});

/** Updates the profile with the findings of a scan. What the scan doesn't tell stays as it is. */
function takeIntoProfile({ output }: FaceScan): void {
  const analysis = readAnalysis(output);
  if (!analysis || output === 'error') return;
  const seen = {
    ...(analysis.skinType && { skinType: analysis.skinType }),
    ...(output.all_concerns && {
      skinConcerns: [...analysis.concerns],
      ...dimensionsThatFollow(analysis.concerns),
    }),
  };
  inBackground(
    userDetails.getState().setSingleDetail(seen, true, true),
    'The profile has not followed the scan',
  );
}

/** The skin dimensions that change with the concerns. All others stay: the quiz knows them better than a photo. */
function dimensionsThatFollow(concerns: readonly string[]): Partial<DimensionValues> {
  const known = userDetails.getState();
  const before = recalculateDimensionOnConcernChange(known.skinConcerns);
  const now = Object.entries(recalculateDimensionOnConcernChange(concerns)) as [ConcernDimension, string][];
  return Object.fromEntries(now.filter(([dimension, value]) => value !== before[dimension]));
}

/** Sends the photos of all regions for analysis, or tells the user why that isn't possible yet. */
export function analyzePhotos(): boolean {
  const { photos } = faceScanStore.getState();
  const taken = faceRegions.flatMap((region) => photos[region] ?? []);
  const urls = taken.flatMap(({ photo_url }) => photo_url ?? []);
  if (urls.length < taken.length || taken.length === 0) {
    showAlert(t(taken.length > 0 ? 'faceScanner.notLoadedPhoto' : 'faceScanner.emptyPhoto'));
    return false;
  }
  faceScanStore.setState({
    entry_id: null,
    failure: null,
    // Without its name, the file isn't deleted together with the photo in the grid: the scan needs it from now on.
    photos: Object.fromEntries(
      Object.entries(photos).map(([region, photo]) => [region, { ...photo, photo_name: undefined }]),
    ),
  });
  const language = i18n.getState().language;
  // Idempotent: however often the button is pressed, the same photos are sent once.
  const known = faceAnalyses.getAll().find(({ content }) => content.urls.join() === urls.join());
  const key = known?.key ?? faceAnalyses.keep({ urls, language });
  // The outbox tells the user about a failure.
  faceAnalyses.send(key).catch(() => undefined);
  return true;
}

/** Sends waiting photos once more, after the server was out of reach. */
export const analyzeAgain = () =>
  faceAnalyses.getAll().forEach(({ key }) => void faceAnalyses.send(key).catch(() => undefined));

export type AnalysisState = 'idle' | 'running' | 'unsent';

/** Whether photos are being judged, or wait on the device because the server was out of reach. */
export function useAnalysisState(): AnalysisState {
  const waiting = faceAnalyses.useAll();
  if (waiting.length === 0) return 'idle';
  return waiting.some(({ isRefused }) => !isRefused) ? 'running' : 'unsent';
}

/** Begins a new scan with an empty grid, and drops earlier photos that could not be sent. */
export function beginScan(): void {
  faceAnalyses.getAll().forEach(({ key, isRefused }) => isRefused && faceAnalyses.discard(key));
  const { photos, resetState } = faceScanStore.getState();
  Object.values(photos).forEach(({ photo_name }) => removeFile(photo_name));
  resetState();
}
