import { View } from '../kit/View';
import { useHeaderOffset } from './useHeaderOffset';

/** Ends scrolling content, so that its last row can clear the tab bar that floats over it. */
export function EmptySpace({
  useSafeArea = false,
  extraSpace = 8,
}: {
  useSafeArea?: boolean;
  extraSpace?: number;
}) {
  const { bottom } = useHeaderOffset();
  return <View style={{ height: 60 + (useSafeArea ? bottom : extraSpace) }} />;
}
