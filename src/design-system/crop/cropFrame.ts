/** The part of a picture that is kept. Its edges are shares of the picture's width and height, from 0 to 1. */
export interface CropFrame {
  left: number;
  top: number;
  right: number;
  bottom: number;
}

export const wholePicture: CropFrame = { left: 0, top: 0, right: 1, bottom: 1 };

interface Size {
  width: number;
  height: number;
}

/** The aspect ratio of a form, its sides measured as shares of the picture, like those of a frame. */
export const shapeWithin = (picture: Size, form: Size): number =>
  form.width / form.height / (picture.width / picture.height);

/** The largest frame with an aspect ratio, in the middle of the picture. */
export function largestFrame(shape: number): CropFrame {
  const [x, y] = [(1 - Math.min(1, shape)) / 2, (1 - Math.min(1, 1 / shape)) / 2];
  return { left: x, top: y, right: 1 - x, bottom: 1 - y };
}

/** The dragged part of a frame: a corner moves two edges, the middle the whole frame. */
export type CropHandle = 'middle' | readonly ['left' | 'right', 'top' | 'bottom'];

interface Distance {
  x: number;
  y: number;
}

const between = (least: number, value: number, most: number) => Math.min(Math.max(value, least), most);

/** Shrinks a frame to its aspect ratio after a corner was dragged; the opposite corner stays in place. */
function inShape(frame: CropFrame, [side, end]: Exclude<CropHandle, 'middle'>, shape: number): CropFrame {
  const width = Math.min(frame.right - frame.left, (frame.bottom - frame.top) * shape);
  const height = width / shape;
  return {
    ...frame,
    ...(side === 'left' ? { left: frame.right - width } : { right: frame.left + width }),
    ...(end === 'top' ? { top: frame.bottom - height } : { bottom: frame.top + height }),
  };
}

/** Drags a handle. The frame stays within the picture, no smaller than `least`, and in its aspect ratio `shape`. */
export function dragFrame(
  frame: CropFrame,
  handle: CropHandle,
  by: Distance,
  least: Distance,
  shape?: number,
): CropFrame {
  if (shape && handle !== 'middle') {
    const room = { x: Math.max(least.x, least.y * shape), y: Math.max(least.y, least.x / shape) };
    return inShape(dragFrame(frame, handle, by, room), handle, shape);
  }
  const { left, top, right, bottom } = frame;
  if (handle === 'middle') {
    const x = between(-left, by.x, 1 - right);
    const y = between(-top, by.y, 1 - bottom);
    return { left: left + x, top: top + y, right: right + x, bottom: bottom + y };
  }
  const [side, end] = handle;
  return {
    ...frame,
    ...(side === 'left'
      ? { left: between(0, left + by.x, Math.max(0, right - least.x)) }
      : { right: between(Math.min(1, left + least.x), right + by.x, 1) }),
    ...(end === 'top'
      ? { top: between(0, top + by.y, Math.max(0, bottom - least.y)) }
      : { bottom: between(Math.min(1, top + least.y), bottom + by.y, 1) }),
  };
}

const keyStep = 0.02;
const directions: Readonly<Record<string, Distance>> = {
  ArrowLeft: { x: -keyStep, y: 0 },
  ArrowRight: { x: keyStep, y: 0 },
  ArrowUp: { x: 0, y: -keyStep },
  ArrowDown: { x: 0, y: keyStep },
};

/** The frame after a press on an arrow key, which moves it, or with shift resizes it; undefined for other keys. */
export function frameAfterKey(
  frame: CropFrame,
  { key, shiftKey }: { key: string; shiftKey: boolean },
  least: Distance,
  shape?: number,
): CropFrame | undefined {
  const by = directions[key];
  if (!by || !shiftKey) return by && dragFrame(frame, 'middle', by, least, shape);
  // With a fixed aspect ratio, each arrow key changes both width and height.
  const pulled = shape ? { x: by.x + by.y, y: (by.x + by.y) / shape } : by;
  return dragFrame(frame, ['right', 'bottom'], pulled, least, shape);
}

/** Drags of the frame. Each is computed from the frame at its start, so that the frame keeps to the finger. */
export function createFrameDrag(shape?: number) {
  let begun = wholePicture;
  return {
    begin: (frame: CropFrame) => void (begun = frame),
    move: (handle: CropHandle, by: Distance, least: Distance) => dragFrame(begun, handle, by, least, shape),
  };
}

/** The frame in pixels of the picture, never beyond its edges. */
export function areaOf({ left, top, right, bottom }: CropFrame, picture: Size) {
  const originX = Math.round(left * picture.width);
  const originY = Math.round(top * picture.height);
  return {
    originX,
    originY,
    width: Math.max(1, Math.round(right * picture.width) - originX),
    height: Math.max(1, Math.round(bottom * picture.height) - originY),
  };
}
