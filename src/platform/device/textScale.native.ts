import { PixelRatio } from 'react-native';

/** How many times larger than usual the user reads all texts. */
export const textScale = (): number => PixelRatio.getFontScale();
