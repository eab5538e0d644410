import type { ColorPicture, FacePoint } from './faceThread';

export type FaceRegion = 'forehead' | 'cheeks' | 'nose' | 'mouth';

/**
 * Where skin is redder or shines more than elsewhere in the same photo. Nothing else can be told from an ordinary
 * photo: its light changes the tone of the skin more than the skin does.
 */
export interface SkinSigns {
  /** The regions that could be judged: nothing is known of any other. */
  seen: readonly FaceRegion[];
  red: readonly FaceRegion[];
  shining: readonly FaceRegion[];
}

/** Patches of skin to judge, each in the middle of some of the 68 landmarks of a face (by their usual numbers). */
const patches: readonly { region: FaceRegion; between: readonly number[]; up?: number }[] = [
  { region: 'forehead', between: [20, 23], up: 0.2 },
  { region: 'cheeks', between: [2, 31, 41] },
  { region: 'cheeks', between: [14, 35, 46] },
  { region: 'nose', between: [29, 30] },
  { region: 'mouth', between: [8, 57] },
];

const nothing: SkinSigns = { seen: [], red: [], shining: [] };

export function judgeSkin(photo: ColorPicture, points: readonly FacePoint[]): SkinSigns {
  const faceWidth = points[16]!.x - points[0]!.x;
  const reach = faceWidth * 0.07;
  const seen = patches.flatMap(({ region, between, up = 0 }) => {
    const x = mean(between.map((point) => points[point]!.x));
    const y = mean(between.map((point) => points[point]!.y)) - up * faceWidth;
    const isInside = x > reach && y > reach && x < photo.width - reach && y < photo.height - reach;
    return isInside ? [{ region, ...measure(photo, x, y, reach) }] : [];
  });
  // With fewer regions there is too little skin to say what is usual for this face.
  if (seen.length < 4) return nothing;

  const redness = median(seen.map((one) => one.redness));
  const light = median(seen.map((one) => one.light));
  return {
    seen: regionsWith(seen, () => true),
    red: regionsWith(seen, (one) => one.redness > redness + 0.08),
    shining: regionsWith(seen, (one) => shines(one, redness, light)),
  };
}

/** A close-up is cut into so many rows and columns, to find out how much of it is skin. */
const cuts = 16;

/**
 * Judges a photo so close that no face is found in it; undefined when it isn't of skin. A forehead is photographed
 * lying on its side. Around eyes and mouth, shadows, make-up and lips would be taken for redness.
 */
export function judgeCloseUp(photo: ColorPicture): SkinSigns | undefined {
  const reach = Math.min(photo.width, photo.height) / cuts / 2;
  const places = Array.from({ length: cuts }, (_, at) => (at + 0.5) / cuts);
  const skin = places
    .flatMap((y) => places.map((x) => measure(photo, x * photo.width, y * photo.height, reach)))
    .filter(isSkin);
  if (skin.length < cuts ** 2 * 0.35) return undefined;
  if (photo.width <= photo.height) return nothing;

  const redness = median(skin.map((one) => one.redness));
  const light = median(skin.map((one) => one.light));
  const isIn = (is: (one: Patch) => boolean): FaceRegion[] =>
    skin.filter(is).length > skin.length / 10 ? ['forehead'] : [];
  return {
    seen: ['forehead'],
    red: isIn((one) => one.redness > redness + 0.12),
    shining: isIn((one) => shines(one, redness, light)),
  };
}

const mean = (values: readonly number[]) => values.reduce((sum, value) => sum + value, 0) / values.length;

const median = (values: readonly number[]) =>
  values.toSorted((one, other) => one - other)[Math.floor(values.length / 2)] ?? 0;

interface Patch {
  /** How much red outweighs green, and green blue: the same in bright and in dim light. */
  redness: number;
  warmth: number;
  /** Brightness from 0 to 255: the usual one, and that of the brightest tenth. */
  light: number;
  glare: number;
  /** How uneven the light is: hair, eyes and cloth vary more than skin. */
  spread: number;
}

/** A reflection is white; skin that is merely lit keeps its colour. */
const shines = (patch: Patch, redness: number, light: number) =>
  patch.glare > light * 1.2 && patch.redness < redness - 0.04;

const isSkin = ({ redness, warmth, light, spread }: Patch) =>
  redness > 0.08 && redness < 0.9 && warmth > 0 && warmth < 0.9 && light > 50 && spread < 0.12;

function measure({ pixels, width, height }: ColorPicture, x: number, y: number, reach: number): Patch {
  const redness: number[] = [];
  const warmth: number[] = [];
  const light: number[] = [];
  const [top, left] = [Math.max(0, Math.round(y - reach)), Math.max(0, Math.round(x - reach))];
  for (let row = top; row <= Math.min(height - 1, y + reach); row++) {
    for (let column = left; column <= Math.min(width - 1, x + reach); column++) {
      const at = (row * width + column) * 3;
      const [red, green, blue] = [pixels[at]!, pixels[at + 1]!, pixels[at + 2]!];
      redness.push(Math.log((red + 1) / (green + 1)));
      warmth.push(Math.log((green + 1) / (blue + 1)));
      light.push((red + green + blue) / 3);
    }
  }
  const usual = mean(light);
  const brightest = light.toSorted((one, other) => other - one).slice(0, Math.ceil(light.length / 10));
  return {
    redness: median(redness),
    warmth: median(warmth),
    light: median(light),
    glare: mean(brightest),
    spread: Math.sqrt(mean(light.map((one) => (one - usual) ** 2))) / (usual + 1),
  };
}

const regionsWith = <Seen extends { region: FaceRegion }>(
  seen: readonly Seen[],
  is: (one: Seen) => boolean,
) => [...new Set(seen.filter(is).map(({ region }) => region))];
