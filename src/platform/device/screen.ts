import { Dimensions, Platform, useWindowDimensions } from 'react-native';

/** From this width on a window has a tablet's room. */
const largeScreen = 768;

/** A wider window shows the app as a column in its middle: lines longer than that are no pleasure to read. */
export const widestApp = 840;

/** The widest that a page's content gets. */
export const pageWidth = 640;

/** What a screen's header takes below the status bar. */
export const headerHeight = 56;

export interface ScreenMetrics {
  /** The window, or the app's column in a very wide one. */
  width_full: number;
  height: number;
  isLargeScreen: boolean;
  /** What a screen's content spans: half of a large window, all of a small one. */
  width: number;
  width_home: number;
  /** A part of the content's width, in per cent. */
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
 * What a wide window leaves at either side of a page's column. Given to scrolling content as padding, the content
 * stays in the column and scrolls by the whole width of the window.
 */
export const useColumnInset = (): number => Math.max(0, (useWindowDimensions().width - pageWidth) / 2);

/** For code outside components; doesn't follow the window. */
export const currentScreenMetrics = (): ScreenMetrics => screenMetrics(Dimensions.get('window'));

/** A device that is a tablet keeps being one, however it is turned; a browser window counts by its width. */
export function isTablet(): boolean {
  const { width, height } = Dimensions.get('screen');
  if (Platform.OS === 'web') return Dimensions.get('window').width >= largeScreen;
  return (Platform.OS === 'ios' && Platform.isPad) || Math.min(width, height) >= 600;
}
