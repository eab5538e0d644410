import { Dimensions, Platform, useWindowDimensions } from 'react-native';

/** From this width on a window has a tablet's room. */
const largeScreen = 768;

/** A wider window shows the app as a column in its middle: lines longer than that are no pleasure to read. */
export const widestApp = 840;

/** The widest that a page's content gets. */
export const pageWidth = 640;

/** A screen header's height below the status bar. */
export const headerHeight = 56;

export interface ScreenMetrics {
  /** The width of the window, or of the app's column in a very wide one. */
  width_full: number;
  height: number;
  isLargeScreen: boolean;
  /** The width of a screen's content: half of a large window, all of a small one. */
  width: number;
  width_home: number;
  /** So many per cent of the content's width. */
  w: (percent: number) => number;
  thumbMeasure: number;
}

export function screenMetrics(window: { width: number; height: number }): ScreenMetrics {
  const width_full = Math.min(window.width, widestApp);
  const isLargeScreen = width_full >= largeScreen;
  const width = isLargeScreen ? width_full / 2 : width_full;
  return {
    width_full,
    height: window.height,
    isLargeScreen,
    width,
    width_home: isLargeScreen ? width_full / 1.1 : width_full,
    w: (percent) => (width * percent) / 100,
    thumbMeasure: (width - 48 - 32) / 3,
  };
}

/** The metrics of the window as it is now; a browser's window changes while the app runs. */
export const useScreenMetrics = (): ScreenMetrics => screenMetrics(useWindowDimensions());

/**
 * The margin at either side of a page's column in a wide window. As padding of scrolling content, it keeps the content
 * in the column, while the whole width of the window scrolls.
 */
export const useColumnInset = (): number => Math.max(0, (useWindowDimensions().width - pageWidth) / 2);

/** The window's metrics for code outside components, which isn't told when they change. */
export const currentScreenMetrics = (): ScreenMetrics => screenMetrics(Dimensions.get('window'));

/** A device that is a tablet keeps being one, however it is turned; a browser window counts by its width. */
export function isTablet(): boolean {
  const { width, height } = Dimensions.get('screen');
  if (Platform.OS === 'web') return Dimensions.get('window').width >= largeScreen;
  return (Platform.OS === 'ios' && Platform.isPad) || Math.min(width, height) >= 600;
}
