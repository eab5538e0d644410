import { useScreenMetrics } from '@/platform/device/screen';

/** What a carousel's slide takes, and what stands above it in line: nearly the whole phone; on a tablet lines stay short. */
export function useSlideWidth(): number {
  const { width_full, isLargeScreen } = useScreenMetrics();
  return width_full * (isLargeScreen ? 0.65 : 0.95);
}
