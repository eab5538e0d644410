import { useState, type ReactNode } from 'react';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';

import { useColor } from '@/design-system/colors/colorMode';
import { useHeaderOffset } from '@/design-system/page/useHeaderOffset';
import { View } from '@/design-system/kit/View';
import { BlurredPanel } from '@/design-system/overlays/BlurredPanel';
import { Camera } from '@/platform/camera/Camera';
import { lightFeedback } from '@/platform/haptics/haptics';

const mostZoom = 0.5;

/** Two fingers or a double tap bring the face nearer. */
function createZoomGestures(setZoom: (zoom: number) => void) {
  let scale = 1;
  let scaleBefore = 1;
  const zoomTo = (zoom: number) => {
    setZoom(zoom);
    if (zoom === 0 || zoom === mostZoom) lightFeedback();
  };
  const pinch = Gesture.Pinch()
    .runOnJS(true)
    .onUpdate(({ scale: factor }) => {
      scale = Math.min(Math.max(scaleBefore * factor, 1), 3);
      zoomTo(Math.min((scale - 1) / 2, mostZoom));
    })
    .onEnd(() => void (scaleBefore = scale));
  const doubleTap = Gesture.Tap()
    .runOnJS(true)
    .numberOfTaps(2)
    .onEnd((_, hasSucceeded) => {
      if (!hasSucceeded) return;
      const isNear = scale > 1.1;
      scale = isNear ? 1 : 1.6;
      scaleBefore = scale;
      zoomTo(isNear ? 0 : 0.15);
    });
  return Gesture.Simultaneous(pinch, doubleTap);
}

interface MirrorCameraViewProps {
  isOn: boolean;
  onFailure: () => void;
  /** Shown above the user's face. */
  header: ReactNode;
  children: ReactNode;
}

/** The front camera as a mirror behind the routine player. */
export function MirrorCameraView({ isOn, onFailure, header, children }: MirrorCameraViewProps) {
  const { top } = useHeaderOffset();
  const paint = useColor();
  const [zoom, setZoom] = useState(0);
  const [gestures] = useState(() => createZoomGestures(setZoom));
  return (
    <GestureDetector gesture={gestures} touchAction="pan-y">
      <View flex collapsable={false}>
        <View fill>{isOn && <Camera facing="front" zoom={zoom} onError={onFailure} />}</View>
        {/* The blur keeps texts readable before any camera picture. */}
        <BlurredPanel
          style={{
            paddingTop: top,
            paddingBottom: 12,
            backgroundColor: paint('$backgroundDefaultLight', 0.7),
          }}
        >
          {header}
        </BlurredPanel>
        {children}
      </View>
    </GestureDetector>
  );
}
