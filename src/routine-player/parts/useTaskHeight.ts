import { useWindowDimensions } from 'react-native';

/** Both lists of tasks have rows of this height, so that a task can be scrolled to. */
export function useTaskHeight(): number {
  const { height } = useWindowDimensions();
  return Math.min(Math.round((height * 0.24) / 3), 75);
}
