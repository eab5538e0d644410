import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useState, type ReactNode } from 'react';
import { Platform } from 'react-native';

import { CropHost } from '@/design-system/overlays/CropHost';
import { allLayers, CanPresent } from '@/design-system/overlays/layers';
import { onEscape } from '@/platform/keyboard/onEscape';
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

/** Escape goes back, unless a dialog lies above the screen: then the key closes that one. */
function useEscape(isListening: boolean): void {
  const { goBack } = useNavigation();
  useEffect(() => {
    if (!isListening) return undefined;
    return onEscape(() => allLayers().length === 0 && goBack());
  }, [isListening, goBack]);
}

interface ScreenFrameProps {
  /** Whether the screen has a cross in place of a back button. */
  isClosable?: boolean;
  children: ReactNode;
}

/** The frame around every screen. Only the visible one renders the photo cropper and the tours. */
export function ScreenFrame({ isClosable = false, children }: ScreenFrameProps) {
  const isSeen = useIsFocused();
  useEscape(isSeen && isClosable);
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
