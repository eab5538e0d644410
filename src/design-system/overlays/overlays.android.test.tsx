import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, KeyboardAvoidingView, StyleSheet } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import type { ReactTestInstance } from 'react-test-renderer';

import { TextField } from '../fields/TextField';
import { Text } from '../kit/Text';
import { useInsets } from '../kit/useInsets';
import { Modal } from './Modal';
import { Overlay } from './Overlay';

it('lifts a dialog above the keyboard, for which the window gets no smaller, and lets it down again', async () => {
  render(
    <Overlay isOpen label="Name">
      <TextField label="Name" />
    </Overlay>,
  );
  const room = () => screen.UNSAFE_getByType(KeyboardAvoidingView).children[0] as ReactTestInstance;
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

it('keeps the title of a modal below the status bar, also of one inside another', () => {
  const insets = { top: 59, right: 0, bottom: 34, left: 0 };
  const Room = ({ name }: { name: string }) => <Text>{`${name}: ${useInsets().top}`}</Text>;
  render(
    <SafeAreaInsetsContext value={insets}>
      <Modal isOpen hasTopBar title="Filters">
        <Room name="below the title" />
        <Overlay isOpen label="Brands">
          <Room name="above" />
        </Overlay>
      </Modal>
    </SafeAreaInsetsContext>,
  );
  screen.getByText('below the title: 0', { includeHiddenElements: true });
  screen.getByText('above: 59', { includeHiddenElements: true });
});
