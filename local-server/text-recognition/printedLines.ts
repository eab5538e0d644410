/** Brightness from 0 to 255, row by row. */
export interface GreyPicture {
  pixels: Uint8Array;
  width: number;
  height: number;
}

/** How lines of print run across a photo: tilted by the camera, curved by a bottle. */
export interface Lean {
  /** The slope of a line: rows down per column to the right. */
  slope: number;
  /** How far the ends of a line hang below its middle, as a share of the width. */
  bend: number;
}

/** The mean brightness around each point, within a square that reaches `radius` to each side. */
function brightnessAround({ pixels, width, height }: GreyPicture, radius: number): Float32Array {
  const stride = width + 1;
  // The sum of everything above and left of a point; four of them give the sum of any rectangle.
  const sums = new Float64Array(stride * (height + 1));
  for (let y = 0; y < height; y++) {
    let row = 0;
    for (let x = 0; x < width; x++) {
      row += pixels[y * width + x]!;
      sums[(y + 1) * stride + x + 1] = sums[y * stride + x + 1]! + row;
    }
  }
  const means = new Float32Array(width * height);
  for (let y = 0; y < height; y++) {
    const top = Math.max(0, y - radius);
    const bottom = Math.min(height, y + radius + 1);
    for (let x = 0; x < width; x++) {
      const left = Math.max(0, x - radius);
      const right = Math.min(width, x + radius + 1);
      const sum =
        sums[bottom * stride + right]! -
        sums[top * stride + right]! -
        sums[bottom * stride + left]! +
        sums[top * stride + left]!;
      means[y * width + x] = sum / ((right - left) * (bottom - top));
    }
  }
  return means;
}

/** The upper and lower edges of everything that stands out from its surroundings; x is 0 in the middle. */
function findEdges(picture: GreyPicture): { x: Float32Array; y: Uint16Array } {
  const { pixels, width, height } = picture;
  const means = brightnessAround(picture, 12);
  const isInk = (at: number) => Math.abs(pixels[at]! - means[at]!) > 0.1 * means[at]! + 6;
  const found: number[] = [];
  for (let at = width; at < width * height; at++) if (isInk(at) !== isInk(at - width)) found.push(at);
  // A sample of the edges gives the same answer as all of them.
  const step = Math.max(1, Math.floor(found.length / 12_000));
  const edges = found.filter((_, index) => index % step === 0);
  return {
    x: Float32Array.from(edges, (at) => (at % width) / width - 0.5),
    y: Uint16Array.from(edges, (at) => Math.floor(at / width)),
  };
}

/** Lines run the way in which the edges of print fall into the fewest rows. */
export function findLean(picture: GreyPicture): Lean {
  const { width, height } = picture;
  const edges = findEdges(picture);
  const rows = new Float64Array(height * 3);

  function sharpness({ slope, bend }: Lean): number {
    rows.fill(0);
    for (let i = 0; i < edges.x.length; i++) {
      const x = edges.x[i]!;
      rows[Math.round(edges.y[i]! - (slope * x + bend * x * x) * width) + height]! += 1;
    }
    let sum = 0;
    for (let row = 1; row < rows.length; row++) sum += (rows[row]! - rows[row - 1]!) ** 2;
    return sum;
  }

  let best: Lean = { slope: 0, bend: 0 };
  // A photo without clear lines stays as it is.
  let sharpest = sharpness(best) * 1.08;
  function search(slopes: readonly number[], bends: readonly number[]) {
    for (const slope of slopes) {
      for (const bend of bends) {
        const found = sharpness({ slope, bend });
        if (found > sharpest) [sharpest, best] = [found, { slope, bend }];
      }
    }
  }
  search(around(0, 0.2, 20), around(0, 0.24, 6));
  search(around(best.slope, 0.01, 4), around(best.bend, 0.04, 6));
  return best;
}

/** Evenly spaced values from `center - reach` to `center + reach`. */
function around(center: number, reach: number, steps: number): number[] {
  return Array.from({ length: 2 * steps + 1 }, (_, at) => center + ((at - steps) / steps) * reach);
}

/** Where on the photo a point of its level picture lies. */
type Origin = (x: number, y: number) => [x: number, y: number];

/** Turns and unbends a photo, so that its lines of print run level. */
export function straighten(photo: GreyPicture, { slope, bend }: Lean): GreyPicture & { originOf: Origin } {
  const { pixels, width, height } = photo;
  const cosine = 1 / Math.hypot(1, slope);
  const sine = slope * cosine;
  const margin = Math.round((Math.abs(slope) / 2 + Math.abs(bend) / 4) * width);
  const level = { pixels: new Uint8Array(width * (height + 2 * margin)), width, height: height + 2 * margin };
  const originOf: Origin = (x, y) => {
    const fromMiddle = x - width / 2;
    const down = y - level.height / 2 + (bend * fromMiddle * fromMiddle) / width;
    return [width / 2 + fromMiddle * cosine - down * sine, height / 2 + fromMiddle * sine + down * cosine];
  };
  for (let x = 0; x < width; x++) {
    for (let y = 0; y < level.height; y++) {
      const [sourceX, sourceY] = originOf(x, y);
      level.pixels[y * width + x] = brightnessAt(pixels, width, height, sourceX, sourceY);
    }
  }
  return { ...level, originOf };
}

/** The brightness between the four nearest points; outside of the photo its border goes on. */
function brightnessAt(pixels: Uint8Array, width: number, height: number, x: number, y: number): number {
  const column = Math.max(0, Math.min(width - 2, Math.floor(x)));
  const row = Math.max(0, Math.min(height - 2, Math.floor(y)));
  const right = Math.max(0, Math.min(1, x - column));
  const below = Math.max(0, Math.min(1, y - row));
  const at = row * width + column;
  const upper = pixels[at]! * (1 - right) + pixels[at + 1]! * right;
  const lower = pixels[at + width]! * (1 - right) + pixels[at + width + 1]! * right;
  return upper * (1 - below) + lower * below;
}

/** Turns a photo into black print on white, whatever the label's colours and the light on it. */
export function isolatePrint(picture: GreyPicture, print: 'dark' | 'light'): GreyPicture {
  const means = brightnessAround(picture, Math.round(picture.width / 45));
  const sign = print === 'dark' ? 1 : -1;
  const strength = 2.2 * 255;
  return {
    ...picture,
    pixels: picture.pixels.map((brightness, at) => {
      const contrast = (sign * (means[at]! - brightness) * strength) / (means[at]! + 30);
      return 255 - Math.max(0, Math.min(255, contrast));
    }),
  };
}
