import { useWindowDimensions } from 'react-native';

/** What a row of tasks takes at least. */
export function useTaskHeight(): number {
  const { height } = useWindowDimensions();
  return Math.min(Math.round((height * 0.24) / 3), 75);
}
