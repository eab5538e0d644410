import { useEffect, useEffectEvent, useState, type ReactNode, type Ref } from 'react';

import { View } from '@/design-system/kit/View';
import { Camera, useCameraPermission, type CameraHandle } from '@/platform/camera/Camera';
import { inBackground } from '@/platform/crash-reports/inBackground';

import { AccessTextBarcode } from './AccessTextBarcode';
import type { FaceRegion } from './faceRegions';

interface PermittedCameraProps {
  /** Called again and again with the digits of a code while one is in view. */
  onBarcode?: (code: string) => void;
  facing?: 'front' | 'back';
  /** The part of the face to photograph; undefined when the camera is for products. */
  region?: FaceRegion;
  /** The height of the live picture; the reason why there is none may take more room. */
  height?: number;
  /** Called when the live picture begins, also after the camera was off. */
  onReady?: () => void;
  /** Lies over the live picture. */
  children?: ReactNode;
  /** Another way to go on, below the reason why there is no live picture. */
  instead?: ReactNode;
  ref?: Ref<CameraHandle>;
}

/** A camera that fills its parent, or why there is none. Asks for the permission when it is missing. */
export function PermittedCamera({
  onBarcode,
  facing,
  region,
  height,
  onReady,
  children,
  instead,
  ref,
}: PermittedCameraProps) {
  const [permission, askForPermission] = useCameraPermission();
  const [hasAsked, setAsked] = useState(false);
  const [hasFailed, setFailed] = useState(false);

  // Whoever closes the question without an answer is not left waiting for the camera.
  const ask = useEffectEvent(() =>
    inBackground(
      askForPermission().finally(() => setAsked(true)),
      'The camera stays off',
    ),
  );
  useEffect(() => {
    if (permission === 'undetermined') ask();
  }, [permission]);

  if (hasFailed || permission !== 'granted') {
    return (
      <>
        <AccessTextBarcode
          region={region}
          hasFailed={hasFailed}
          hasPermission={permission === 'denied' || hasAsked ? false : undefined}
        />
        {instead}
      </>
    );
  }
  return (
    <View
      flex={height === undefined}
      hidden
      br={height === undefined ? undefined : 'br40'}
      style={{ height }}
    >
      <View fill>
        <Camera
          ref={ref}
          facing={facing}
          onBarcode={onBarcode}
          onReady={onReady}
          onError={() => setFailed(true)}
        />
      </View>
      {children}
    </View>
  );
}
