import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, Modal as NativeModal, Platform, StyleSheet } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import type { ReactTestInstance } from 'react-test-renderer';

import { TextField } from '../fields/TextField';
import { KeyboardAvoider } from '../kit/KeyboardAvoider';
import { Text } from '../kit/Text';
import { useInsets } from '../kit/useInsets';
import { Modal } from './Modal';
import { Overlay } from './Overlay';

it('lifts a dialog above the keyboard, also one that was open before, and lets it down again', async () => {
  const show = () => DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: { screenY: 500 } });
  // For a closed keyboard React Native reports the window's height (800) without the system's bars.
  const hide = () => DeviceEventEmitter.emit('keyboardDidHide', { endCoordinates: { screenY: 728 } });
  show();
  render(
    <Overlay isOpen label="Name">
      <TextField label="Name" />
    </Overlay>,
  );
  const avoider = () => screen.UNSAFE_getByType(KeyboardAvoider).children[0] as ReactTestInstance;
  const room = () => StyleSheet.flatten(avoider().props.style).paddingBottom;
  fireEvent(avoider(), 'layout', { nativeEvent: { layout: { x: 0, y: 0, width: 360, height: 800 } } });
  expect(room()).toBe(300);
  await act(async () => void hide());
  expect(room()).toBe(0);
  await act(async () => void show());
  expect(room()).toBe(300);
  await act(async () => void hide());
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

it('opens a dialog after another one once an iPhone has dismissed that, and not at the same moment', async () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  const Dialogs = ({ open }: { open: string }) =>
    ['Options', 'Sure?'].map((label) => (
      <Overlay key={label} isOpen={label === open} label={label}>
        {null}
      </Overlay>
    ));
  const shown = () => screen.UNSAFE_queryAllByType(NativeModal).map(({ props }) => props['aria-label']);
  jest.useFakeTimers();
  render(<Dialogs open="Options" />);
  screen.rerender(<Dialogs open="Sure?" />);
  const seen = new Set<string>();
  for (let time = 0; time < 1000; time += 20) {
    seen.add(shown().join());
    await act(async () => jest.advanceTimersByTime(20));
  }
  expect([...seen]).toEqual(['Options', '', 'Sure?']);
  jest.useRealTimers();
});
