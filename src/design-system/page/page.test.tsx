import { HeaderShownContext } from '@react-navigation/elements';
import { cleanup, render, screen } from '@testing-library/react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { Text } from '../kit/Text';
import { Page } from './Page';

afterEach(cleanup);

const phone = { top: 50, right: 0, bottom: 0, left: 0 };

/** What is kept free above a text by the boxes around it. */
function roomAbove(text: string): number {
  let room = 0;
  for (let box = screen.getByText(text).parentElement; box; box = box.parentElement)
    room += Number.parseFloat(getComputedStyle(box).paddingTop) || 0;
  return room;
}

test.each([
  ['a route without a header', false, {}, 50],
  ['a route with one', true, {}, 0],
  ['a route whose header floats', true, { isUnderHeader: true }, 106],
  ['a sky behind the header', true, { hasSky: true }, 106],
])('%s keeps its page clear of the status bar once', (_name, hasHeader, props, room) => {
  render(
    <SafeAreaInsetsContext value={phone}>
      <HeaderShownContext value={hasHeader}>
        <Page isFixed {...props}>
          <Text>content</Text>
        </Page>
        <Page isFixed {...props} header={<Text>heading</Text>}>
          <Text>below</Text>
        </Page>
      </HeaderShownContext>
    </SafeAreaInsetsContext>,
  );
  expect([roomAbove('content'), roomAbove('heading'), roomAbove('below')]).toEqual([room, room, 0]);
});
