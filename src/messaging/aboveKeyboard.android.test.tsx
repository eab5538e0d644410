import { HeaderHeightContext } from '@react-navigation/elements';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { DeviceEventEmitter, KeyboardAvoidingView, StyleSheet } from 'react-native';

import { Page } from '@/design-system/page/Page';
import { Text } from '@/design-system/kit/Text';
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
  const page = (
    <Page>
      <Text>field</Text>
    </Page>
  );
  expect(await roomsFor(page, header)).toEqual([overlap]);
  screen.unmount();
  const withDialog = (
    <>
      {page}
      <Overlay isOpen label="Name">
        <Text>another field</Text>
      </Overlay>
    </>
  );
  expect(await roomsFor(withDialog, 0)).toEqual([0, overlap]);
});
