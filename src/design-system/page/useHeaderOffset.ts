import { HeaderHeightContext } from '@react-navigation/elements';
import { use, useMemo } from 'react';
import { Platform } from 'react-native';

import { headerHeight, isTablet } from '@/platform/device/screen';

import { useInsets } from '../kit/useInsets';

function spareRoom(inset: number): number {
  if (isTablet()) return 20;
  // No extra room on iPhones with a home indicator, whose inset is large enough.
  return Platform.OS === 'ios' && inset > 0 ? 0 : 8;
}

/** Room that content leaves under a transparent header and above the bottom edge. */
export function useHeaderOffset(): { top: number; bottom: number } {
  const { top, bottom } = useInsets();
  const reported = use(HeaderHeightContext);
  // The header of an iPhone is lower than the others, and the system says how high it is.
  const header = (Platform.OS === 'ios' && reported) || top + headerHeight;
  return useMemo(() => ({ top: header, bottom: bottom + spareRoom(bottom) }), [header, bottom]);
}
