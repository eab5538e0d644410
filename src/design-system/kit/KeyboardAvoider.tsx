import { createContext, use, useEffect, useState, type ReactNode } from 'react';
import { Keyboard, Platform, useWindowDimensions, View } from 'react-native';

import { InnerInsets } from './InnerInsets';

const IsAvoided = createContext(false);

/** Whether a `KeyboardAvoider` around a component keeps it above the keyboard already. */
export const useIsKeyboardAvoided = (): boolean => use(IsAvoided);

/** Where the keyboard begins, in points below the window's upper edge; undefined while there is none. */
function useKeyboardTop(): number | undefined {
  const [top, setTop] = useState(() => (Keyboard.isVisible() ? Keyboard.metrics()?.screenY : undefined));
  useEffect(() => {
    // On iOS the content moves along with the keyboard; Android reports it only once it stands.
    const time = Platform.OS === 'ios' ? 'Will' : 'Did';
    const shown = Keyboard.addListener(`keyboard${time}Show`, (event) => {
      Keyboard.scheduleLayoutAnimation(event);
      // With cross-fade transitions iOS may report 0 in place of the position.
      setTop(event.endCoordinates.screenY || undefined);
    });
    const hidden = Keyboard.addListener(`keyboard${time}Hide`, (event) => {
      Keyboard.scheduleLayoutAnimation(event);
      setTop(undefined);
    });
    return () => {
      shown.remove();
      hidden.remove();
    };
  }, []);
  return top;
}

interface KeyboardAvoiderProps {
  /** Where the content begins, in points below the window's upper edge. */
  top?: number;
  isEnabled?: boolean;
  /** For dialogs: they have a window of their own, which a `KeyboardAvoider` around them doesn't move. */
  hasOwnWindow?: boolean;
  children: ReactNode;
}

/**
 * Ends its content where the keyboard begins. One inside another leaves that to the outer one. React Native's own
 * `KeyboardAvoidingView` misses a keyboard that was open before it, and on Android keeps some room after it.
 */
export function KeyboardAvoider({
  top = 0,
  isEnabled = true,
  hasOwnWindow = false,
  children,
}: KeyboardAvoiderProps) {
  const isAvoided = useIsKeyboardAvoided() && !hasOwnWindow;
  const keyboardTop = useKeyboardTop();
  const isActive = isEnabled && !isAvoided && keyboardTop !== undefined;
  const window = useWindowDimensions().height;
  const [height, setHeight] = useState(0);
  const isAndroid = Platform.OS === 'android';
  // The lower edge of the content. On iOS, that is always the lower edge of the window.
  const end = isAndroid ? top + height : window;
  return (
    <View
      onLayout={isAndroid ? ({ nativeEvent }) => setHeight(nativeEvent.layout.height) : undefined}
      style={{ flex: 1, paddingBottom: isActive ? Math.max(0, end - keyboardTop) : 0 }}
    >
      {/* No inset for the system's lower bar while the keyboard covers it. */}
      <InnerInsets bottom={isActive ? Infinity : 0}>
        <IsAvoided value>{children}</IsAvoided>
      </InnerInsets>
    </View>
  );
}
