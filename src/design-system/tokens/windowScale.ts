import { Dimensions } from 'react-native';

const { width, height } = Dimensions.get('window');

/** Sizes drawn for a window of 350 by 680 points, as they come out in this one. */
export const scale = (size: number) => (width / 350) * size;
export const verticalScale = (size: number) => (height / 680) * size;
export const moderateScale = (size: number, factor = 0.5) => size + (scale(size) - size) * factor;
