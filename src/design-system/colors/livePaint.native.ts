import { useKitMode } from './colorMode';
import type { ColorMode } from './colorTable';

export const livePaint = (_name: string, paint: (mode: ColorMode) => string, mode: ColorMode): string =>
  paint(mode);

export const useStyleMode = useKitMode;
