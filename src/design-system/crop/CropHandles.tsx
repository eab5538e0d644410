import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';

import { useTranslate } from '@/language/useTranslate';

import { View } from '../kit/View';
import { createFrameDrag, frameAfterKey, type CropFrame, type CropHandle } from './cropFrame';

interface CropHandlesProps {
  frame: CropFrame;
  /** The size of the picture on the screen. */
  size: { width: number; height: number };
  /** The aspect ratio that the frame keeps; without it any is possible. */
  shape?: number;
  onChange: (frame: CropFrame) => void;
}

/** Side of a corner's touch area. The frame stays twice as large, so that every corner can be caught again. */
const touchArea = 44;

const corners = [
  ['left', 'top'],
  ['right', 'top'],
  ['left', 'bottom'],
  ['right', 'bottom'],
] as const;

/** The frame over a picture. Dragging its middle moves it, dragging a corner resizes it; the arrow keys do both. */
export function CropHandles({ frame, size, shape, onChange }: CropHandlesProps) {
  const t = useTranslate();
  const [motion] = useState(() => createFrameDrag(shape));
  const least = { x: (2 * touchArea) / size.width, y: (2 * touchArea) / size.height };
  const changeByKey = (event: KeyboardEvent) => {
    const next = frameAfterKey(frame, event, least, shape);
    if (!next) return;
    event.preventDefault();
    onChange(next);
  };
  const drag = (handle: CropHandle) =>
    Gesture.Pan()
      .runOnJS(true)
      .minDistance(0)
      .onStart(() => motion.begin(frame))
      .onUpdate(({ translationX, translationY }) => {
        const by = { x: translationX / size.width, y: translationY / size.height };
        onChange(motion.move(handle, by, least));
      });
  const box = {
    left: frame.left * size.width,
    top: frame.top * size.height,
    width: (frame.right - frame.left) * size.width,
    height: (frame.bottom - frame.top) * size.height,
  };
  return (
    <View fill>
      <View fill hidden aria-hidden pointerEvents="none">
        <View style={[styles.frame, box]} />
      </View>
      <GestureDetector gesture={drag('middle')} touchAction="none">
        <View
          collapsable={false}
          role="group"
          aria-label={t('controls.cropPhoto')}
          tabIndex={0}
          style={[styles.middle, box]}
          {...({ onKeyDown: changeByKey } as object)}
        />
      </GestureDetector>
      {corners.map(([side, end]) => (
        <GestureDetector key={`${side} ${end}`} gesture={drag([side, end])} touchAction="none">
          <View
            center
            aria-hidden
            collapsable={false}
            style={[
              styles.corner,
              {
                left: frame[side] * size.width - touchArea / 2,
                top: frame[end] * size.height - touchArea / 2,
              },
            ]}
          >
            <View br="br100" bg="white" shadow="sh20" style={styles.knob} />
          </View>
        </GestureDetector>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  // The shadow darkens the part of the picture that will be cut off.
  frame: {
    position: 'absolute',
    borderWidth: 2,
    borderColor: 'white',
    boxShadow: '0 0 0 4000px rgba(0, 0, 0, 0.5)',
  },
  middle: { position: 'absolute' },
  corner: { position: 'absolute', width: touchArea, height: touchArea },
  knob: { width: 20, height: 20 },
});
