import { currentScreenMetrics } from '@/platform/device/screen';

export const base = 16;
export const limit = 60;
export const entryBorderRadius = 8;
export const animationPreset = 'fade';
export const rangesCircular = [0, 20, 40, 50, 70, 89] as const;
export const lorem = 'Donec lobortis euismod ipsum, ultricies pellentesque felis interdum varius.';

/** How many rows of a long list to draw at first, and how far ahead. */
export function calculateInitialNumberToRender(itemHeight = 155) {
  const { height } = currentScreenMetrics();
  return {
    initialNumToRender: Math.round(height / itemHeight),
    windowSize: Math.round((2 * height) / itemHeight),
  };
}

/** Scales a size that was drawn for a screen of height `base` to a screen of another height. */
export const verticalFreeScale = ({
  size,
  height,
  base = 680,
}: {
  size: number;
  height: number;
  base?: number;
}) => (height / base) * size;
