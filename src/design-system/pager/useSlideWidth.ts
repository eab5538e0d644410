import { useScreenMetrics } from '@/platform/device/screen';

/** The width of a carousel's slide, and of what is aligned with it: nearly the whole phone, but less of a tablet. */
export function useSlideWidth(): number {
  const { width_full, isLargeScreen } = useScreenMetrics();
  return width_full * (isLargeScreen ? 0.65 : 0.95);
}
