import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import { BaseSkeleton } from './BaseSkeleton';

test('the light begins its way beside the block, named in points: a phone animates no per cent', async () => {
  render(<BaseSkeleton />);
  const layout = { x: 0, y: 0, width: 200, height: 20 };
  await act(async () => void fireEvent(screen.root, 'layout', { nativeEvent: { layout } }));
  const light = screen.root.findAll(({ type }) => String(type) === 'View')[1];
  expect(StyleSheet.flatten(light?.props.style).transform).toEqual([{ translateX: -200 }]);
});
