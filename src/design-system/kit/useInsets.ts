import { use } from 'react';
import { SafeAreaInsetsContext, type EdgeInsets } from 'react-native-safe-area-context';

const none: EdgeInsets = { top: 0, right: 0, bottom: 0, left: 0 };

/** What the system covers at each edge of the screen; nothing where nobody provides it. */
export const useInsets = (): EdgeInsets => use(SafeAreaInsetsContext) ?? none;
