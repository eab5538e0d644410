import { useMemo } from 'react';

import { isTablet } from '@/platform/device/screen';

import { useInsets } from '../kit/useInsets';

/** Room that content leaves under a transparent header and above the bottom edge. */
export function useHeaderOffset(): { top: number; bottom: number } {
  const { top, bottom } = useInsets();
  return useMemo(() => ({ top: top + 56, bottom: bottom + (isTablet() ? 20 : 8) }), [top, bottom]);
}
