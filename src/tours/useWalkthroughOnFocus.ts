import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { InteractionManager } from 'react-native';

import { useWalkthrough } from './useWalkthrough';

function openUnseen(key: string) {
  const { activeKey, seen, openModal } = useWalkthrough.getState();
  if (!activeKey && !seen[key]) openModal(key);
}

/** Takes a tour off the screen without counting it as seen. */
function putOff(key: string) {
  if (useWalkthrough.getState().activeKey === key) useWalkthrough.setState({ activeKey: null });
}

/**
 * Shows a screen's tour on its first visit, once the screen has come to rest. Whoever leaves before it is there gets
 * it on the next visit, not above another screen.
 */
export function useWalkthroughOnFocus(key: string, isEnabled = true) {
  useFocusEffect(
    useCallback(() => {
      if (!isEnabled) return undefined;
      const opening = InteractionManager.runAfterInteractions(() => openUnseen(key));
      return () => opening.cancel();
    }, [key, isEnabled]),
  );
  // An effect of its own: an open tour stays when `isEnabled` changes, as when the camera fails.
  useFocusEffect(useCallback(() => () => putOff(key), [key]));
}
