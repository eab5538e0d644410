/** Colours are "#rrggbb" throughout. */
const channels = (color: string) => [1, 3, 5].map((at) => Number.parseInt(color.slice(at, at + 2), 16));

/**
 * Values outside 0 to 255 are clamped, and small ones padded: 5 becomes "05", without which the
 * colour would lose a digit.
 */
const toColor = (values: readonly number[]) =>
  `#${values
    .map((value) =>
      Math.round(Math.max(0, Math.min(255, value)))
        .toString(16)
        .padStart(2, '0'),
    )
    .join('')}`;

/** Blends two colours: an `amount` of 0 gives the first, 1 the second. */
export function mix(one: string, other: string, amount: number): string {
  // Works channel by channel: black and white mixed by 0.5 give 127.5, rounded to 128, hence
  // "#808080".
  const target = channels(other);
  return toColor(channels(one).map((value, at) => value + (target[at]! - value) * amount));
}

export const lighter = (color: string, amount: number) => mix(color, '#ffffff', amount);
export const darker = (color: string, amount: number) => mix(color, '#000000', amount);

/**
 * From 0 for black to 1 for white; green weighs most because the eye is most sensitive to it.
 */
export function brightness(color: string): number {
  const [red = 0, green = 0, blue = 0] = channels(color);
  return (red * 0.299 + green * 0.587 + blue * 0.114) / 255;
}

/** The same colour some steps further round the wheel: ranges of a brand are told apart by it. */
export function turnHue(color: string, degrees: number): string {
  const [red = 0, green = 0, blue = 0] = channels(color).map((value) => value / 255);
  const most = Math.max(red, green, blue);
  const spread = most - Math.min(red, green, blue);
  // A grey has no hue to turn, and the divisions below would be by zero.
  if (spread === 0) return color;
  const sector =
    most === red
      ? ((green - blue) / spread) % 6
      : most === green
        ? (blue - red) / spread + 2
        : (red - green) / spread + 4;
  // A remainder keeps its sign in JavaScript, so 6 is added to bring negative sectors into 0 to 6.
  // Red turned by 120 degrees goes from sector 0 to 2, where the third row gives pure green.
  const turned = (((sector + degrees / 60) % 6) + 6) % 6;
  const middle = spread * (1 - Math.abs((turned % 2) - 1));
  const order = [
    [spread, middle, 0],
    [middle, spread, 0],
    [0, spread, middle],
    [0, middle, spread],
    [middle, 0, spread],
    [spread, 0, middle],
  ][Math.floor(turned)]!;
  // Adding back the smallest channel, `most - spread`, keeps the colour's lightness and
  // saturation.
  return toColor(order.map((value) => (value + most - spread) * 255));
}
