import { useRef, useState, type ReactNode } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, type View as NativeView } from 'react-native';

import { Text } from '../kit/Text';
import { TouchableOpacity } from '../kit/TouchableOpacity';
import { View } from '../kit/View';
import { Overlay } from '../overlays/Overlay';

interface HintProps {
  message: string;
  /** The control that opens the hint. */
  children: ReactNode;
}

const widest = 280;
const margin = 12;
const pointer = 12;

/** Explains what was pressed, in a bubble that points at it; the next press anywhere closes it. */
export function Hint({ message, children }: HintProps) {
  const target = useRef<NativeView>(null);
  const window = useWindowDimensions();
  const [place, setPlace] = useState({ x: 0, y: 0, height: 0 });
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  const open = () =>
    target.current?.measureInWindow((x, y, _width, height) => {
      setPlace({ x, y, height });
      setOpen(true);
    });

  // The bubble stands above the pressed control, and below it near the top of the screen.
  const isBelow = place.y < window.height / 4;
  const left = Math.max(margin, Math.min(place.x, window.width - widest - margin));
  const tip = (
    <View
      bg="$backgroundGeneralMedium"
      style={[styles.tip, isBelow ? styles.upwards : styles.downwards, { marginLeft: place.x - left + 16 }]}
    />
  );
  return (
    <>
      <TouchableOpacity
        ref={target}
        row
        centerV
        gap="md"
        shrink
        aria-expanded={isOpen}
        onPress={open}
        style={{ minHeight: 44 }}
      >
        {children}
      </TouchableOpacity>
      <Overlay
        isOpen={isOpen}
        onClose={close}
        label={message}
        motion="fade"
        place="fill"
        backdrop="$transparent"
      >
        <Pressable onPress={close} style={StyleSheet.absoluteFill}>
          <View
            style={[
              styles.bubble,
              { left },
              isBelow ? { top: place.y + place.height + 2 } : { bottom: window.height - place.y + 2 },
            ]}
          >
            {isBelow && tip}
            <View bg="$backgroundGeneralMedium" br="br40" padding="lg" shadow="sh20">
              <Text type="text80R" on="$backgroundGeneralMedium">
                {message}
              </Text>
            </View>
            {!isBelow && tip}
          </View>
        </Pressable>
      </Overlay>
    </>
  );
}

const styles = StyleSheet.create({
  bubble: { position: 'absolute', maxWidth: widest },
  tip: { width: pointer, height: pointer, transform: [{ rotate: '45deg' }] },
  upwards: { marginBottom: -pointer / 2 },
  downwards: { marginTop: -pointer / 2 },
});
