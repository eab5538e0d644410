/** What is kept of a picture. The sides are shares of its width and height, from 0 to 1. */
export interface CropFrame {
  left: number;
  top: number;
  right: number;
  bottom: number;
}

export const wholePicture: CropFrame = { left: 0, top: 0, right: 1, bottom: 1 };

/** A corner takes two sides along, the middle the whole frame. */
export type CropHandle = 'middle' | readonly ['left' | 'right', 'top' | 'bottom'];

interface Distance {
  x: number;
  y: number;
}

const between = (least: number, value: number, most: number) => Math.min(Math.max(value, least), most);

/** Drags a handle, within the picture and without letting the frame get smaller than `least`. */
export function dragFrame(frame: CropFrame, handle: CropHandle, by: Distance, least: Distance): CropFrame {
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

/** One drag after the other; each counts from where it began, so that the frame keeps to the finger. */
export function createFrameDrag() {
  let begun = wholePicture;
  return {
    begin: (frame: CropFrame) => void (begun = frame),
    move: (handle: CropHandle, by: Distance, least: Distance) => dragFrame(begun, handle, by, least),
  };
}

/** The frame in points of the picture, never beyond its edges. */
export function areaOf({ left, top, right, bottom }: CropFrame, picture: { width: number; height: number }) {
  const originX = Math.round(left * picture.width);
  const originY = Math.round(top * picture.height);
  return {
    originX,
    originY,
    width: Math.max(1, Math.round(right * picture.width) - originX),
    height: Math.max(1, Math.round(bottom * picture.height) - originY),
  };
}
