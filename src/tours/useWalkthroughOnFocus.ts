import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { InteractionManager } from 'react-native';

import { useWalkthrough } from './useWalkthrough';

function openUnseen(key: string) {
  const { activeKey, seen, openModal } = useWalkthrough.getState();
  if (!activeKey && !seen[key]) openModal(key);
}

/** Shows a screen's tour on its first visit, once the screen has come to rest. */
export const useWalkthroughOnFocus = (key: string, isEnabled = true) =>
  useFocusEffect(
    useCallback(() => {
      const { activeKey, seen } = useWalkthrough.getState();
      if (isEnabled && !activeKey && !seen[key])
        InteractionManager.runAfterInteractions(() => openUnseen(key));
    }, [key, isEnabled]),
  );
