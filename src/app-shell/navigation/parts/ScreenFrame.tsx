import { HeaderShownContext } from '@react-navigation/elements';
import { useIsFocused } from '@react-navigation/native';
import { use, useEffect, useState, type ReactNode } from 'react';
import { Platform, useWindowDimensions, View } from 'react-native';

import { CropHost } from '@/design-system/crop/CropHost';
import { InnerInsets } from '@/design-system/kit/InnerInsets';
import { CanPresent } from '@/design-system/overlays/layers';
import { WalkthroughManager } from '@/tours/WalkthroughManager';

import { timeToArrive } from '../timeToArrive';
import { KeepsFocus } from './KeepsFocus';

/**
 * An iOS sheet begins below the status bar, which the window's insets count all the same. Which screens are sheets
 * depends on those below them too, so the screen is measured: each ends at the window's lower edge.
 */
function InsetsOfScreen({ children }: { children: ReactNode }) {
  const window = useWindowDimensions().height;
  const [height, setHeight] = useState(window);
  const hasHeader = use(HeaderShownContext);
  return (
    <View style={{ flex: 1 }} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
      <InnerInsets top={hasHeader ? 0 : Math.max(0, window - height)}>{children}</InnerInsets>
    </View>
  );
}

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

/**
 * What every screen stands in. The one that is seen draws the cropper and the tours: over a sheet an iPhone shows only
 * what lies inside it.
 */
export function ScreenFrame({ children }: { children: ReactNode }) {
  const isSeen = useIsFocused();
  return (
    <CanPresent value={useHasArrived(isSeen)}>
      <KeepsFocus>
        {Platform.OS === 'ios' ? <InsetsOfScreen>{children}</InsetsOfScreen> : children}
        {isSeen && <CropHost />}
      </KeepsFocus>
      {isSeen && <WalkthroughManager />}
    </CanPresent>
  );
}
