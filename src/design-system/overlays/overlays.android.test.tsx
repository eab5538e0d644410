import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, StyleSheet } from 'react-native';

import { TextField } from '../fields/TextField';
import { Overlay } from './Overlay';

it('lifts a dialog above the keyboard, for which the window gets no smaller, and lets it down again', async () => {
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
  // React Native leaves out the bars of the system.
  await act(
    async () => void DeviceEventEmitter.emit('keyboardDidHide', { endCoordinates: { screenY: 728 } }),
  );
  expect(StyleSheet.flatten(room().props.style)).toMatchObject({ paddingBottom: 0 });
});
