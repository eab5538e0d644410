import { createContext, use } from 'react';
import { SafeAreaInsetsContext, type EdgeInsets } from 'react-native-safe-area-context';

const none: EdgeInsets = { top: 0, right: 0, bottom: 0, left: 0 };

/** What the system covers at each edge of the surrounding content; nothing where nobody provides it. */
export const useInsets = (): EdgeInsets => use(SafeAreaInsetsContext) ?? none;

/** Set by `InnerInsets`, whose content has fewer insets than the window. */
export const WindowInsets = createContext<EdgeInsets | undefined>(undefined);

/** For a dialog, which covers the whole window, wherever it is rendered. */
export function useWindowInsets(): EdgeInsets {
  const insets = useInsets();
  return use(WindowInsets) ?? insets;
}
