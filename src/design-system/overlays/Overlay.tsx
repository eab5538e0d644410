import { use, useEffect, useEffectEvent, useMemo, useRef, useState, type ReactNode } from 'react';
import { Animated, Dimensions, Easing, Modal, StyleSheet, View, type LayoutChangeEvent } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { useColor } from '../colors/colorMode';
import type { ColorToken } from '../colors/colorTable';
import { KeyboardAvoider } from '../kit/KeyboardAvoider';
import { useWindowInsets } from '../kit/useInsets';
import { useThrottledPress } from '../kit/useThrottledPress';
import { onNativeDriver, wantsLessMotion } from '../motion/reducedMotion';
import { CropHost } from './CropHost';
import { Toasts } from './ToastHost';
import { BlurredPage } from './BlurredPage';
import { useBackButton } from './backButton';
import { useFocusBack } from './focusBack';
import { GestureRoot } from './GestureRoot';
import { CanPresent, LayersAround, onceDismissed, useLayer, useRoom } from './layers';
import { OverlayContext } from './overlayContext';

export interface OverlayProps {
  isOpen: boolean;
  /** Called by Escape, the back button, a drag downwards and, without `onPressOutside`, a press outside. */
  onClose?: () => void;
  onPressOutside?: () => void;
  /** Called once the overlay is out of sight: only now can a phone open another dialog, its camera or a sheet. */
  onGone?: () => void;
  /** What a screen reader calls the dialog. */
  label?: string;
  /** How the content comes: it rises from below, or appears where it stands. */
  motion?: 'rise' | 'fade';
  place?: 'bottom' | 'center' | 'fill';
  backdrop?: ColorToken;
  backdropAlpha?: number;
  isBlurred?: boolean;
  children: ReactNode;
}

const duration = 220;

/**
 * What every dialog, sheet and full-screen modal stands in. It takes the focus and gives it back, keeps it
 * inside, and shows toasts above its content.
 */
export function Overlay(props: OverlayProps) {
  const { isOpen, label, onGone } = props;
  const [isShown, setShown] = useState(false);
  const isWaiting = isOpen && !isShown;
  const canPresent = use(CanPresent);
  const { hasRoom, neighbour } = useRoom(isWaiting);
  if (isWaiting && canPresent && hasRoom) setShown(true);

  const openBeside = useEffectEvent(() => {
    const other = neighbour();
    if (!other?.isOpen) return;
    console.error(`"${label}" opens beside "${other.label}", not inside it: an iPhone would never show it.`);
    setShown(true);
  });
  useEffect(() => {
    if (!isWaiting || !canPresent) return undefined;
    // Deferred by a tick, because the overlay in the way may not have reported yet that it is closing.
    const timer = setTimeout(openBeside);
    return () => clearTimeout(timer);
  }, [isWaiting, canPresent]);

  const tellGone = useEffectEvent(() => onGone?.());
  const wasShown = useRef(false);
  useEffect(() => {
    // Waits until the modal is unmounted, because iOS would also dismiss whatever is presented before.
    if (wasShown.current && !isShown) onceDismissed(tellGone);
    wasShown.current = isShown;
  }, [isShown]);

  const insets = useWindowInsets();
  if (!isShown) return null;
  return (
    <SafeAreaInsetsContext value={insets}>
      {/* Mounted anew each time, so that the last one opened lies on top. */}
      <ShownOverlay {...props} onGone={() => setShown(false)} />
    </SafeAreaInsetsContext>
  );
}

function ShownOverlay({
  isOpen,
  onClose,
  onPressOutside = onClose,
  onGone,
  label,
  motion = 'rise',
  place = 'bottom',
  backdrop = '$overlayBlack',
  backdropAlpha,
  isBlurred,
  children,
}: OverlayProps & { onGone: () => void }) {
  const color = useColor();
  const progress = useState(() => new Animated.Value(0))[0];
  const dragged = useState(() => new Animated.Value(0))[0];
  const [height, setHeight] = useState(() => Dimensions.get('window').height);
  useFocusBack();
  useBackButton(isOpen, onClose);
  const pressOutside = useThrottledPress(onPressOutside);
  const { id, isCovered, around } = useLayer(isOpen, label);

  const latest = useRef({ isOpen, onClose, onGone });
  useEffect(() => void (latest.current = { isOpen, onClose, onGone }));
  const handle = useMemo(() => {
    const close = (ifRefused: () => void) => {
      latest.current.onClose?.();
      requestAnimationFrame(() => latest.current.isOpen && ifRefused());
    };
    const measure = (event: LayoutChangeEvent) => setHeight(event.nativeEvent.layout.height);
    return { dragged, close, measure };
  }, [dragged]);

  useEffect(() => {
    const animation = Animated.timing(progress, {
      toValue: isOpen ? 1 : 0,
      duration: wantsLessMotion() ? 0 : duration,
      easing: isOpen ? Easing.out(Easing.cubic) : Easing.in(Easing.cubic),
      useNativeDriver: onNativeDriver,
    });
    animation.start(({ finished }) => finished && !isOpen && latest.current.onGone());
    return () => animation.stop();
  }, [isOpen, progress]);

  const rise = Animated.add(progress.interpolate({ inputRange: [0, 1], outputRange: [height, 0] }), dragged);
  const moved = motion === 'rise' ? { transform: [{ translateY: rise }] } : { opacity: progress };

  return (
    <Modal
      visible
      transparent
      animationType="none"
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={onClose}
      aria-label={label}
      // An overlay below another one is out of reach, also for a screen reader.
      aria-hidden={isCovered || undefined}
    >
      <GestureRoot>
        <Animated.View
          style={[
            StyleSheet.absoluteFill,
            { opacity: progress, backgroundColor: color(backdrop, backdropAlpha) },
          ]}
        >
          {isBlurred && <BlurredPage />}
        </Animated.View>
        <KeyboardAvoider hasOwnWindow>
          <View
            style={StyleSheet.absoluteFill}
            onStartShouldSetResponder={() => true}
            onResponderRelease={isOpen ? pressOutside : undefined}
            testID="overlay-backdrop"
          />
          <Animated.View
            style={[styles.whole, styles[place], moved]}
            // While closing, the content ignores touches: a double tap on a closing button would press it twice.
            pointerEvents={isOpen ? 'box-none' : 'none'}
          >
            <LayersAround value={around}>
              <OverlayContext.Provider value={handle}>{children}</OverlayContext.Provider>
            </LayersAround>
          </Animated.View>
        </KeyboardAvoider>
        <LayersAround value={around}>
          <CropHost layer={id} />
        </LayersAround>
        {isOpen && !isCovered && <Toasts />}
      </GestureRoot>
    </Modal>
  );
}

const styles = StyleSheet.create({
  whole: { flex: 1 },
  bottom: { justifyContent: 'flex-end' },
  center: { justifyContent: 'center', alignItems: 'center' },
  fill: {},
});
