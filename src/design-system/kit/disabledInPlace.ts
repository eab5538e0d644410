import type { View } from 'react-native';

function keepFocus(button: View | null) {
  const element = button as unknown as HTMLButtonElement | null;
  if (element && element === document.activeElement) element.disabled = false;
}

/**
 * Props of a button that its own press may disable, such as "more" at the highest number. A browser would take the
 * focus from it, and who uses the keyboard would have to search for the place. Without the attribute the button still
 * ignores presses, and is announced as disabled.
 */
export const disabledInPlace = (isOff = false) => ({
  disabled: isOff,
  ref: isOff ? keepFocus : undefined,
  // A change to -1, as for other disabled buttons, would take the focus as well.
  tabIndex: 0 as const,
});
