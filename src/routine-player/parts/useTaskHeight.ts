import { useWindowDimensions } from 'react-native';

/** The least height of a task's row, which enlarged texts let grow. */
export function useTaskHeight(): number {
  const { height } = useWindowDimensions();
  return Math.min(Math.round((height * 0.24) / 3), 75);
}
