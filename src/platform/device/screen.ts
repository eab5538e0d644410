import { Dimensions, Platform, useWindowDimensions } from 'react-native';

/** From this width on a window has a tablet's room. */
const largeScreen = 768;

export interface ScreenMetrics {
  /** The window itself. */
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
  const isLargeScreen = window.width >= largeScreen;
  const width = isLargeScreen ? window.width / 2 : window.width;
  return {
    width_full: window.width,
    height: window.height,
    isLargeScreen,
    width,
    width_home: isLargeScreen ? window.width / 1.1 : window.width,
    w: (percent) => (width * percent) / 100,
    thumbMeasure: (width - 48 - 32) / 3,
  };
}

/** The metrics of the window as it is now; a browser's window changes while the app runs. */
export const useScreenMetrics = (): ScreenMetrics => screenMetrics(useWindowDimensions());

/** For code outside components, at the moment it runs. */
export const currentScreenMetrics = (): ScreenMetrics => screenMetrics(Dimensions.get('window'));

/** A device that is a tablet keeps being one, however it is turned; a browser window counts by its width. */
export function isTablet(): boolean {
  const { width, height } = Dimensions.get('screen');
  if (Platform.OS === 'web') return Dimensions.get('window').width >= largeScreen;
  return (Platform.OS === 'ios' && Platform.isPad) || Math.min(width, height) >= 600;
}
