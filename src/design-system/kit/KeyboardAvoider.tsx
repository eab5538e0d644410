import { createContext, use, useSyncExternalStore, type ReactNode } from 'react';
import { Keyboard, KeyboardAvoidingView, Platform } from 'react-native';

const IsAvoided = createContext(false);

/** Whether somebody around a component keeps it above the keyboard already. */
export const useIsKeyboardAvoided = (): boolean => use(IsAvoided);

function onKeyboardChange(listener: () => void): () => void {
  const shown = Keyboard.addListener('keyboardDidShow', listener);
  const hidden = Keyboard.addListener('keyboardDidHide', listener);
  return () => {
    shown.remove();
    hidden.remove();
  };
}

interface KeyboardAvoiderProps {
  /** Where it begins, in points below the window's upper edge. */
  top?: number;
  isEnabled?: boolean;
  children: ReactNode;
}

/** Ends its content where the keyboard begins. One inside another leaves that to the outer one. */
export function KeyboardAvoider({ top = 0, isEnabled = true, children }: KeyboardAvoiderProps) {
  const isAvoided = useIsKeyboardAvoided();
  const isOpen = useSyncExternalStore(
    onKeyboardChange,
    () => Keyboard.isVisible(),
    () => false,
  );
  return (
    <KeyboardAvoidingView
      behavior="padding"
      // Android reports a hidden keyboard with a position above the lower edge, and the room for it would stay.
      enabled={isEnabled && !isAvoided && (isOpen || Platform.OS !== 'android')}
      keyboardVerticalOffset={top}
      style={{ flex: 1 }}
    >
      <IsAvoided value>{children}</IsAvoided>
    </KeyboardAvoidingView>
  );
}
