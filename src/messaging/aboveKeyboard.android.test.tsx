import { HeaderHeightContext } from '@react-navigation/elements';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { DeviceEventEmitter, Dimensions, Platform, StyleSheet } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import type { ReactTestInstance } from 'react-test-renderer';

import { Page } from '@/design-system/page/Page';
import { KeyboardAvoider } from '@/design-system/kit/KeyboardAvoider';
import { Text } from '@/design-system/kit/Text';
import { useInsets } from '@/design-system/kit/useInsets';
import { Overlay } from '@/design-system/overlays/Overlay';

import { Conversation } from './Conversation';

const header = 80;
const screenHeight = 800;
const keyboardTop = 500;

/** The elements that make room for the keyboard, the outermost first. */
const avoiders = () =>
  screen.UNSAFE_getAllByType(KeyboardAvoider).map(({ children }) => children[0] as ReactTestInstance);

const rooms = () => avoiders().map(({ props }) => StyleSheet.flatten(props.style).paddingBottom);

async function roomsFor(content: ReactElement, top: number): Promise<number[]> {
  render(<HeaderHeightContext value={header}>{content}</HeaderHeightContext>);
  const layout = { x: 0, y: 0, width: 360, height: screenHeight - top };
  await act(async () => {
    for (const avoider of avoiders()) fireEvent(avoider, 'layout', { nativeEvent: { layout } });
    DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: { screenY: keyboardTop } });
  });
  return rooms();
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
  const screenY = Dimensions.get('window').height - 300;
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
  await act(async () => void DeviceEventEmitter.emit('keyboardWillShow', { endCoordinates: { screenY } }));
  expect(rooms()).toEqual([300]);
  screen.getByText('room for the bar: 0');
});
