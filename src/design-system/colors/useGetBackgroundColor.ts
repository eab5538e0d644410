import type { GroundToken } from './colorTable';
import { useColorMode } from './useColorMode';

/** The pale blue ground is for the light mode alone; in the dark one an elevated ground takes its place. */
export function useGetBackgroundColor(token: GroundToken = '$backgroundGeneralLight'): GroundToken {
  const isLight = useColorMode() === 'light';
  return token === '$backgroundGeneralLight' && !isLight ? '$backgroundElevatedLight' : token;
}
