/** How far something is enlarged, and how far its middle is moved aside, in points. */
export interface Zoom {
  scale: number;
  x: number;
  y: number;
}

export const unzoomed: Zoom = { scale: 1, x: 0, y: 0 };

const within = (value: number, least: number, most: number) => Math.min(Math.max(value, least), most);

/** Another scale, with the point under the fingers (seen from the middle) staying where it is. */
export function zoomAbout({ scale: before, x, y }: Zoom, scale: number, point = { x: 0, y: 0 }): Zoom {
  const grown = scale / before;
  return { scale, x: point.x - (point.x - x) * grown, y: point.y - (point.y - y) * grown };
}

/** Limits how far enlarged content is moved, so that its edges never come into the frame. */
export function keepInFrame({ scale, x, y }: Zoom, frame: { width: number; height: number }): Zoom {
  const farthest = (side: number) => Math.max(0, ((scale - 1) * side) / 2);
  const [aside, down] = [farthest(frame.width), farthest(frame.height)];
  return { scale, x: within(x, -aside, aside), y: within(y, -down, down) };
}
