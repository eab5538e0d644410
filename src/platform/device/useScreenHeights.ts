import { Platform, StatusBar } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { headerHeight, useScreenMetrics } from './screen';

/** What the system's bars leave of the window's height, for screens that must give a list or a sheet a size. */
export function useScreenHeights() {
  const { height, isLargeScreen } = useScreenMetrics();
  const insets = useSafeAreaInsets();
  const bottomiOSX = Platform.OS === 'ios' && insets.bottom > 0 ? 34 : 0;
  const navBarHeight = insets.bottom || (isLargeScreen ? 56 : 48);
  const StatusHeight = StatusBar.currentHeight ?? insets.top;
  return {
    bottomiOSX,
    navBarHeight,
    StatusHeight,
    /** The height of a full-screen sheet. */
    modalPadding: height - navBarHeight,
    locHeight: height - StatusHeight - navBarHeight + bottomiOSX,
    locHeightWithSafeArea: height - bottomiOSX + (StatusHeight - headerHeight),
  };
}
