import { useWindowDimensions } from 'react-native';

import { useSlideWidth } from '@/design-system/pager/useSlideWidth';
import { useScreenHeights } from '@/platform/device/useScreenHeights';

/** The picture is as wide as the tour: in a low window it must leave room for the words below it. */
export function useTourSize() {
  const { width } = useWindowDimensions();
  const slideWidth = useSlideWidth();
  const height = (useScreenHeights().modalPadding * 5) / 6;
  return { height, width: Math.min(slideWidth + 24, width, Math.max(320, height * 0.7)) };
}
