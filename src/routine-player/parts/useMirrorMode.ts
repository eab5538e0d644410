import { useEffect, useEffectEvent, useState } from 'react';

import { useWalkthroughOnFocus } from '@/tours/useWalkthroughOnFocus';
import { useCameraPermission } from '@/platform/camera/Camera';
import { inBackground } from '@/platform/crash-reports/inBackground';
import { useStoredBoolean } from '@/platform/storage/storedValues';

import { mirrorModeKey } from '../playerSettings';

/** Whether the front camera stands behind the routine: unless it was switched off, wherever there is a camera. */
export function useMirrorMode() {
  const [isWanted, setWanted] = useStoredBoolean(mirrorModeKey);
  const [permission, askForPermission] = useCameraPermission();
  const isGranted = permission === 'granted';
  const isMissing = isWanted !== false && permission !== undefined && !isGranted;

  const ask = useEffectEvent(() => inBackground(askForPermission(), 'The camera could not be asked for'));
  useEffect(() => {
    if (isMissing) ask();
  }, [isMissing]);
  useEffect(() => {
    if (isGranted && isWanted === undefined) setWanted(true);
  }, [isGranted, isWanted, setWanted]);

  // The camera can fail in spite of the permission: another program may have it, or it was unplugged.
  const [hasFailed, setFailed] = useState(false);
  const showMirrorMode = isGranted && isWanted !== false && !hasFailed;
  useWalkthroughOnFocus('routine_player', showMirrorMode);
  return { showMirrorMode, onCameraFailure: () => setFailed(true) };
}
