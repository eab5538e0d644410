import { useEffect, useState, type ReactNode, type Ref } from 'react';

import { StateScreen } from '@/design-system/kit/StateScreen';
import { View } from '@/design-system/kit/View';
import { Camera, useCameraPermission, type CameraHandle } from '@/platform/camera/Camera';

import { AccessTextBarcode } from './AccessTextBarcode';

interface PermittedCameraProps {
  /** Called again and again with the digits of a code while one is in view. */
  onBarcode?: (code: string) => void;
  /** Lies over the live picture. */
  children?: ReactNode;
  ref?: Ref<CameraHandle>;
}

/** A camera that fills its parent, or why there is none. Asks for the permission when it is missing. */
export function PermittedCamera({ onBarcode, children, ref }: PermittedCameraProps) {
  const [permission, askForPermission] = useCameraPermission();
  const [hasAsked, setAsked] = useState(false);
  const [problem, setProblem] = useState<string>();

  useEffect(() => {
    if (permission !== 'undetermined' || hasAsked) return;
    // Whoever closes the question without an answer is not left waiting for the camera.
    askForPermission().then(
      () => setAsked(true),
      () => setAsked(true),
    );
  }, [permission, askForPermission, hasAsked]);

  if (problem) return <StateScreen picture="scan" subtitle={problem} />;
  if (permission !== 'granted') {
    return <AccessTextBarcode hasPermission={permission === 'denied' || hasAsked ? false : undefined} />;
  }
  return (
    <View flex hidden>
      <View fill>
        <Camera ref={ref} onBarcode={onBarcode} onError={setProblem} />
      </View>
      {children}
    </View>
  );
}
