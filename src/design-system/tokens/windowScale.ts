import { Dimensions } from 'react-native';

const { width, height } = Dimensions.get('window');

/** Scale sizes that were drawn for a window of 350 by 680 points to the window of this device. */
export const scale = (size: number) => (width / 350) * size;
export const verticalScale = (size: number) => (height / 680) * size;
export const moderateScale = (size: number, factor = 0.5) => size + (scale(size) - size) * factor;
