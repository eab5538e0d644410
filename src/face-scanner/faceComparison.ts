import { readAnalysis, readConfidence } from './faceAnalysis';

/** A comparison of the photos of two days, as the server answers or stores it. */
export interface FaceComparison {
  input?: unknown;
  output: unknown;
  /** Why the photos couldn't be compared. */
  reason?: string | null;
}

interface PhotoSet {
  /** "YYYY-MM-DD" */
  day: string;
  /** The photos' addresses. */
  photos: readonly string[];
}

export interface ShownComparison {
  first: PhotoSet;
  second: PhotoSet;
  /** What has changed, by area of the face, and under `overall_change` and `disclaimer`. */
  texts: Readonly<Partial<Record<string, string>>>;
  /** All concerns that the later photos show. */
  concerns: readonly string[];
  kept: readonly string[];
  gone: readonly string[];
  found: readonly string[];
}

const textOf = (value: unknown) => (typeof value === 'string' ? value : '');
const textsOf = (value: unknown) => (Array.isArray(value) ? value.map(textOf).filter(Boolean) : []);

/** A stored request lacks the concerns of the first scan, but has all of its results, as JSON. */
function firstConcerns({ first_all_concerns, first_scan_results }: Record<string, unknown>): string[] {
  if (first_all_concerns) return Object.keys(readConfidence(first_all_concerns));
  try {
    const results = JSON.parse(textOf(first_scan_results)) as { all_concerns?: unknown } | null;
    return Object.keys(readConfidence(results?.all_concerns));
  } catch {
    return [];
  }
}

/** Parses a comparison; undefined when it has failed. */
export function readComparison({ input, output }: FaceComparison): ShownComparison | undefined {
  const analysis = readAnalysis(output);
  if (!analysis) return undefined;
  const request = (input ?? {}) as Record<string, unknown>;
  const before = firstConcerns(request);
  const concerns = Object.keys(analysis.confidence);
  return {
    first: { day: textOf(request.first_datetime), photos: textsOf(request.first_urls) },
    second: { day: textOf(request.second_datetime), photos: textsOf(request.second_urls) },
    texts: Object.fromEntries(analysis.texts),
    concerns,
    kept: before.filter((concern) => concerns.includes(concern)),
    gone: before.filter((concern) => !concerns.includes(concern)),
    found: concerns.filter((concern) => !before.includes(concern)),
  };
}
