import { apiPath, strapiClient } from '../strapiClient';
import type { Answer, Collection, Stored } from './answers';

/** How sure the analysis is of each concern, by the concern's key. */
export interface FaceAnalysis {
  skin_type: string;
  all_concerns: Record<string, number>;
  [field: string]: unknown;
}

export interface FaceScan extends Stored {
  input?: unknown;
  output: 'error' | FaceAnalysis;
  rating?: number | null;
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
}): Answer<{ output: 'error' | FaceAnalysis; entry_id: number }> =>
  strapiClient.post('user-face-scanners/scan', scan);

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

export const createFaceScanComparison = (scans: FaceComparisonRequest): Answer<{ output: unknown }> =>
  strapiClient.post('user-face-scanners/compare', { data: scans });

export const updateFaceScan = (id: number, rating: number): Answer<unknown> =>
  strapiClient.put(apiPath`user-face-scanners/${id}`, { data: { rating } });
