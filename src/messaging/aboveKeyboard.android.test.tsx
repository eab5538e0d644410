import { HeaderHeightContext } from '@react-navigation/elements';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { DeviceEventEmitter, Dimensions, KeyboardAvoidingView, Platform, StyleSheet } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import type { ReactTestInstance } from 'react-test-renderer';

import { Page } from '@/design-system/page/Page';
import { Text } from '@/design-system/kit/Text';
import { useInsets } from '@/design-system/kit/useInsets';
import { Overlay } from '@/design-system/overlays/Overlay';

import { Conversation } from './Conversation';

const header = 80;
const screenHeight = 800;
const keyboardTop = 500;

/** What each part of the screen that makes room for the keyboard keeps free for it, the outermost first. */
async function roomsFor(content: ReactElement, top: number): Promise<number[]> {
  render(<HeaderHeightContext value={header}>{content}</HeaderHeightContext>);
  const rooms = () => screen.UNSAFE_getAllByType(KeyboardAvoidingView).map(({ children }) => children[0]!);
  const layout = { x: 0, y: 0, width: 360, height: screenHeight - top };
  await act(async () => {
    for (const room of rooms())
      if (typeof room !== 'string')
        fireEvent(room, 'layout', { nativeEvent: { layout }, persist: () => undefined });
    DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: { screenY: keyboardTop } });
  });
  return rooms().map((room) =>
    typeof room === 'string' ? 0 : StyleSheet.flatten(room.props.style).paddingBottom,
  );
}

afterEach(() => act(async () => void DeviceEventEmitter.emit('keyboardDidHide', {})));

const overlap = screenHeight - keyboardTop;

test.each([
  ['a conversation', false, header],
  ['one below a floating header', true, 0],
])('%s ends above the keyboard', async (_name, isUnderHeader, top) => {
  const conversation = (
    <Conversation count={0} isUnderHeader={isUnderHeader} footer={<Text>write here</Text>}>
      {null}
    </Conversation>
  );
  expect(await roomsFor(conversation, top)).toEqual([overlap, 0]);
});

test('a page scrolls up to the keyboard, but not for that of a dialog', async () => {
  expect(await roomsFor(<Page>{null}</Page>, header)).toEqual([overlap]);
  screen.unmount();
  const withDialog = (
    <Page>
      <Overlay isOpen label="Name">
        {null}
      </Overlay>
    </Page>
  );
  expect(await roomsFor(withDialog, 0)).toEqual([0, overlap]);
});

test("the line to write in stands on the keyboard in an iPhone's sheet, without room for the system's bar", async () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  const insets = { top: 59, right: 0, bottom: 34, left: 0 };
  const { height } = Dimensions.get('window');
  const sheet = { x: 0, y: 0, width: 360, height: height - 69 };
  const Line = () => <Text>{`room for the bar: ${useInsets().bottom}`}</Text>;
  render(
    <SafeAreaInsetsContext value={insets}>
      <HeaderHeightContext value={header}>
        <Conversation count={0} isUnderHeader footer={<Line />}>
          {null}
        </Conversation>
      </HeaderHeightContext>
    </SafeAreaInsetsContext>,
  );
  screen.getByText('room for the bar: 34');
  const room = () => screen.UNSAFE_getByType(KeyboardAvoidingView).children[0] as ReactTestInstance;
  await act(
    async () =>
      void fireEvent(room(), 'layout', { nativeEvent: { layout: sheet }, persist: () => undefined }),
  );
  await act(
    async () =>
      void DeviceEventEmitter.emit('keyboardWillShow', { endCoordinates: { screenY: height - 300 } }),
  );
  expect(StyleSheet.flatten(room().props.style)).toMatchObject({ paddingBottom: 300 });
  screen.getByText('room for the bar: 0');
});
