import { useRef, type ReactNode } from 'react';
import { ScrollView, type NativeScrollEvent } from 'react-native';

import { Page, pageWidth } from '@/design-system/page/Page';
import type { useRefresh } from '@/design-system/loading/useRefresh';
import { PullToRefresh } from '@/design-system/loading/PullToRefresh';

import { AboveKeyboard } from './AboveKeyboard';

interface ConversationProps {
  /** The number of messages. The conversation scrolls to the end when it rises. */
  count: number;
  /** The text box for the next message. */
  footer: ReactNode;
  hasSky?: boolean;
  /** Whether the navigator's header floats over the messages. */
  isUnderHeader?: boolean;
  /** Places a conversation that is shorter than the screen above its text box, not at the top. */
  isAtBottom?: boolean;
  refresh?: ReturnType<typeof useRefresh>;
  children: ReactNode;
}

/**
 * Up to this distance from the end, in pixels, the user is reading the latest message and new ones scroll into view.
 */
const near = 80;

/**
 * Messages above a text box, which stays above the keyboard. Scrolling follows the latest message until the user
 * scrolls up.
 */
export function Conversation({
  count,
  footer,
  hasSky,
  isUnderHeader,
  isAtBottom,
  refresh,
  children,
}: ConversationProps) {
  const scroller = useRef<ScrollView>(null);
  const isFollowing = useRef(true);
  const shown = useRef(0);
  const follow = () => {
    const isNew = count !== shown.current;
    if (isNew) isFollowing.current = true;
    // The first scroll to the end isn't animated.
    if (isFollowing.current) scroller.current?.scrollToEnd({ animated: isNew && shown.current > 0 });
    shown.current = count;
  };
  const last = useRef({ y: 0, room: 0 });
  const watch = ({ contentOffset: { y }, contentSize, layoutMeasurement }: NativeScrollEvent) => {
    const room = contentSize.height - layoutMeasurement.height;
    // Only an upward movement by the user ends the following: an animated scroll to the end and a change of size fire
    // scroll events as well.
    if (y > room - near) isFollowing.current = true;
    else if (room >= last.current.room && y < last.current.y) isFollowing.current = false;
    last.current = { y, room };
  };
  const messages = (refreshControl?: React.ComponentProps<typeof ScrollView>['refreshControl']) => (
    <ScrollView
      ref={scroller}
      tabIndex={0}
      keyboardShouldPersistTaps="handled"
      refreshControl={refreshControl}
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => watch(nativeEvent)}
      onContentSizeChange={follow}
      onLayout={follow}
      contentContainerStyle={{
        flexGrow: 1,
        justifyContent: isAtBottom ? 'flex-end' : undefined,
        width: '100%',
        maxWidth: pageWidth,
        alignSelf: 'center',
        gap: 12,
        padding: 12,
      }}
    >
      {children}
    </ScrollView>
  );
  return (
    <AboveKeyboard isUnderHeader={isUnderHeader}>
      <Page hasList hasSky={hasSky} isUnderHeader={isUnderHeader} footer={footer}>
        {refresh ? <PullToRefresh {...refresh}>{messages}</PullToRefresh> : messages()}
      </Page>
    </AboveKeyboard>
  );
}
