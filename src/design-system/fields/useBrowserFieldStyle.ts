import type { CSSProperties } from 'react';

import { useColor, useKitMode } from '../colors/colorMode';

/** Lets a field that the browser draws itself look like ours. */
export function useBrowserFieldStyle(): CSSProperties {
  const color = useColor();
  return {
    alignSelf: 'center',
    colorScheme: useKitMode(),
    minHeight: 48,
    padding: '0 16px',
    border: `1px solid ${color('$outlineNeutral')}`,
    borderRadius: 12,
    background: color('$backgroundNeutral'),
    color: color('$textDefault'),
    font: '1.125rem Outfit-Regular',
  };
}
