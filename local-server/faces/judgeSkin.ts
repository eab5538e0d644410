import type { ColorPicture, FacePoint } from './faceThread';

export type FaceRegion = 'forehead' | 'cheeks' | 'nose' | 'mouth';

/**
 * Where skin is redder or shines more than elsewhere in the same photo. Nothing else can be told from an ordinary
 * photo: its light changes the tone of the skin more than the skin does.
 */
export interface SkinSigns {
  red: FaceRegion[];
  shining: FaceRegion[];
}

/** By the usual numbers of the 68 points of a face: each patch lies in the middle of its points. */
const patches: readonly { region: FaceRegion; between: readonly number[]; up?: number }[] = [
  { region: 'forehead', between: [20, 23], up: 0.2 },
  { region: 'cheeks', between: [2, 31, 41] },
  { region: 'cheeks', between: [14, 35, 46] },
  { region: 'nose', between: [29, 30] },
  { region: 'mouth', between: [8, 57] },
];

export function judgeSkin(photo: ColorPicture, points: readonly FacePoint[]): SkinSigns {
  const faceWidth = points[16]!.x - points[0]!.x;
  const reach = faceWidth * 0.07;
  const seen = patches.flatMap(({ region, between, up = 0 }) => {
    const x = mean(between.map((point) => points[point]!.x));
    const y = mean(between.map((point) => points[point]!.y)) - up * faceWidth;
    const isInside = x > reach && y > reach && x < photo.width - reach && y < photo.height - reach;
    return isInside ? [{ region, ...measure(photo, x, y, reach) }] : [];
  });
  // Too little of the face to say what is usual there.
  if (seen.length < 4) return { red: [], shining: [] };

  const redness = median(seen.map((one) => one.redness));
  const light = median(seen.map((one) => one.light));
  return {
    red: regionsWith(seen, (one) => one.redness > redness + 0.08),
    // A reflection is white; skin that is merely lit keeps its colour.
    shining: regionsWith(seen, (one) => one.glare > light * 1.2 && one.redness < redness - 0.04),
  };
}

const mean = (values: readonly number[]) => values.reduce((sum, value) => sum + value, 0) / values.length;

const median = (values: readonly number[]) =>
  values.toSorted((one, other) => one - other)[Math.floor(values.length / 2)] ?? 0;

function measure({ pixels, width, height }: ColorPicture, x: number, y: number, reach: number) {
  const redness: number[] = [];
  const light: number[] = [];
  for (let row = Math.max(0, Math.round(y - reach)); row <= Math.min(height - 1, y + reach); row++) {
    for (
      let column = Math.max(0, Math.round(x - reach));
      column <= Math.min(width - 1, x + reach);
      column++
    ) {
      const [red, green, blue] = pixels.subarray((row * width + column) * 3) as unknown as [
        number,
        number,
        number,
      ];
      // The relation of two colours stays the same in bright and in dim light.
      redness.push(Math.log((red + 1) / (green + 1)));
      light.push((red + green + blue) / 3);
    }
  }
  const brightest = light.toSorted((one, other) => other - one).slice(0, Math.ceil(light.length / 10));
  return { redness: median(redness), light: median(light), glare: mean(brightest) };
}

const regionsWith = <Seen extends { region: FaceRegion }>(
  seen: readonly Seen[],
  is: (one: Seen) => boolean,
) => [...new Set(seen.filter(is).map(({ region }) => region))];
