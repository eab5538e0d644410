import { createContext, use } from 'react';
import { SafeAreaInsetsContext, type EdgeInsets } from 'react-native-safe-area-context';

const none: EdgeInsets = { top: 0, right: 0, bottom: 0, left: 0 };

/** How far the system's bars cover the surrounding content at each edge; zero without a provider. */
export const useInsets = (): EdgeInsets => use(SafeAreaInsetsContext) ?? none;

/** Set by `InnerInsets`, whose content has fewer insets than the window. */
export const WindowInsets = createContext<EdgeInsets | undefined>(undefined);

/** The insets of the whole window, for a dialog: it covers the window, wherever it is rendered. */
export function useWindowInsets(): EdgeInsets {
  const insets = useInsets();
  return use(WindowInsets) ?? insets;
}
