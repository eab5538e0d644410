import { longPatience } from '@/platform/network/patience';

import { apiPath, strapiClient } from '../strapiClient';
import type { Answer, Collection, Stored } from './answers';

/** The analysis of a face. Its other fields are texts about sections of the face, in the order on the screen. */
export interface FaceAnalysis {
  /** The skin type's key, and a text about it. */
  skin_type: [key: string, text: string];
  /** How sure the analysis is of each concern, from 1 to 3. */
  all_concerns: Record<string, number>;
  [section: string]: unknown;
}

/** Why the photos of an answer "error" couldn't be judged; servers may name further reasons, or none. */
export type ScanRefusal = 'no_face' | 'several_faces';

export interface FaceScan extends Stored {
  /** What the server was asked to analyse: the photos of a scan, or the two scans of a comparison. */
  input?: unknown;
  output: 'error' | FaceAnalysis;
  reason?: ScanRefusal | null;
  rating?: number | null;
  is_comparison?: boolean | null;
  log_date?: string | null;
}

export interface FacePhoto {
  type: 'image_url';
  image_url: { url: string; detail: 'high' };
}

/** The scans of the signed-in user, newest first. */
export const getFaceScans = (page = 1, pageSize = 30): Answer<Collection<FaceScan>> =>
  strapiClient.get('user-face-scanners', { pagination: { page, pageSize }, sort: { createdAt: 'desc' } });

export const createFaceScan = (scan: {
  data: { content: FacePhoto[]; language: string };
}): Answer<{ output: 'error' | FaceAnalysis; reason?: ScanRefusal; entry_id: number }> =>
  strapiClient.post('user-face-scanners/scan', scan, longPatience);

/** Two scans by the addresses of their photos; the days are "YYYY-MM-DD". */
export interface FaceComparisonRequest {
  first_urls: string[];
  first_datetime: string;
  second_urls: string[];
  second_datetime: string;
  first_scan_results: string;
  log_date: string;
  language: string;
}

export const createFaceScanComparison = (
  scans: FaceComparisonRequest,
): Answer<{ output: unknown; reason?: ScanRefusal }> =>
  strapiClient.post('user-face-scanners/compare', { data: scans }, longPatience);

export const updateFaceScan = (id: number, rating: number): Answer<unknown> =>
  strapiClient.put(apiPath`user-face-scanners/${id}`, { data: { rating } });
