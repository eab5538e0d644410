import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';

import { CropHost } from '@/design-system/crop/CropHost';
import { WalkthroughManager } from '@/tours/WalkthroughManager';

import { KeepsFocus } from './KeepsFocus';

/**
 * What every screen stands in. The one that is seen draws the cropper and the tours: over a sheet an iPhone shows only
 * what lies inside it.
 */
export function ScreenFrame({ children }: { children: ReactNode }) {
  const isSeen = useIsFocused();
  return (
    <>
      <KeepsFocus>
        {children}
        {isSeen && <CropHost />}
      </KeepsFocus>
      {isSeen && <WalkthroughManager />}
    </>
  );
}
