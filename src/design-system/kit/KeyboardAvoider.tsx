import { createContext, use, useEffect, useState, type ReactNode } from 'react';
import { Keyboard, KeyboardAvoidingView, Platform, useWindowDimensions } from 'react-native';

import { InnerInsets } from './InnerInsets';

const IsAvoided = createContext(false);

/** Whether somebody around a component keeps it above the keyboard already. */
export const useIsKeyboardAvoided = (): boolean => use(IsAvoided);

function useIsKeyboardOpen(): boolean {
  const [isOpen, setOpen] = useState(() => Keyboard.isVisible());
  useEffect(() => {
    // On iOS the content moves along with the keyboard; Android reports it only once it stands.
    const time = Platform.OS === 'ios' ? 'Will' : 'Did';
    const shown = Keyboard.addListener(`keyboard${time}Show`, () => setOpen(true));
    const hidden = Keyboard.addListener(`keyboard${time}Hide`, () => setOpen(false));
    return () => {
      shown.remove();
      hidden.remove();
    };
  }, []);
  return isOpen;
}

interface KeyboardAvoiderProps {
  /** Where it begins, in points below the window's upper edge. On iOS it is measured. */
  top?: number;
  isEnabled?: boolean;
  /** A dialog's window isn't moved by what surrounds the dialog in the code. */
  hasOwnWindow?: boolean;
  children: ReactNode;
}

/** Ends its content where the keyboard begins. One inside another leaves that to the outer one. */
export function KeyboardAvoider({
  top = 0,
  isEnabled = true,
  hasOwnWindow = false,
  children,
}: KeyboardAvoiderProps) {
  const isAvoided = useIsKeyboardAvoided() && !hasOwnWindow;
  const isOpen = useIsKeyboardOpen();
  const isActive = isEnabled && !isAvoided;
  const isIOS = Platform.OS === 'ios';
  const window = useWindowDimensions().height;
  const [height, setHeight] = useState(window - top);
  return (
    <KeyboardAvoidingView
      behavior="padding"
      // Android reports a hidden keyboard with a position above the lower edge, and the room for it would stay.
      enabled={isActive && (isOpen || isIOS)}
      // Only the system knows where a sheet on iOS begins, but like every screen there it ends at the window's edge.
      keyboardVerticalOffset={isIOS ? window - height : top}
      onLayout={isIOS ? ({ nativeEvent }) => setHeight(nativeEvent.layout.height) : undefined}
      style={{ flex: 1 }}
    >
      {/* The keyboard covers the system's bar at the lower edge. */}
      <InnerInsets bottom={isActive && isOpen ? Infinity : 0}>
        <IsAvoided value>{children}</IsAvoided>
      </InnerInsets>
    </KeyboardAvoidingView>
  );
}
