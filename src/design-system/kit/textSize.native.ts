import { textScale } from '@/platform/device/textScale';

/** Phones scale texts to the user's wish by themselves. */
export const textSize = (points: number, _most?: number) => points;

/** Only texts are scaled by the phone, not the boxes around them. */
export const textWidth = (points: number) => points * textScale();
