import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState, type ReactNode } from 'react';
import { Platform } from 'react-native';

import { CropHost } from '@/design-system/crop/CropHost';
import { CanPresent } from '@/design-system/overlays/layers';
import { WalkthroughManager } from '@/tours/WalkthroughManager';

import { timeToArrive } from '../timeToArrive';
import { KeepsFocus } from './KeepsFocus';

function useHasArrived(isSeen: boolean): boolean {
  const [hasArrived, setArrived] = useState(false);
  useEffect(() => {
    if (!isSeen || Platform.OS !== 'ios') return undefined;
    const timer = setTimeout(() => setArrived(true), timeToArrive);
    return () => {
      clearTimeout(timer);
      setArrived(false);
    };
  }, [isSeen]);
  return hasArrived || Platform.OS !== 'ios';
}

/** The frame around every screen. Only the visible one renders the photo cropper and the tours. */
export function ScreenFrame({ children }: { children: ReactNode }) {
  const isSeen = useIsFocused();
  return (
    <CanPresent value={useHasArrived(isSeen)}>
      <KeepsFocus>
        {children}
        {isSeen && <CropHost />}
      </KeepsFocus>
      {isSeen && <WalkthroughManager />}
    </CanPresent>
  );
}
