import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, StyleSheet } from 'react-native';

import { TextField } from '../kit/TextField';
import { Overlay } from './Overlay';

it('lifts a dialog above the keyboard: the window gets no smaller for it', async () => {
  render(
    <Overlay isOpen label="Name">
      <TextField label="Name" />
    </Overlay>,
  );
  const room = () => screen.getByTestId('overlay-backdrop').parent!.parent!;
  await act(async () => {
    const layout = { x: 0, y: 0, width: 360, height: 800 };
    fireEvent(room(), 'layout', { nativeEvent: { layout }, persist: () => undefined });
    DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: { screenY: 500 } });
  });
  expect(StyleSheet.flatten(room().props.style)).toMatchObject({ paddingBottom: 300 });
});
