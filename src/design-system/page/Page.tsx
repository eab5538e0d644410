import { HeaderHeightContext, HeaderShownContext } from '@react-navigation/elements';
import { use, type ReactNode, type Ref } from 'react';
import { Platform, ScrollView, type ScrollViewProps } from 'react-native';

import { pageWidth } from '@/platform/device/screen';

import { useGetBackgroundColor } from '../colors/useGetBackgroundColor';
import { KeyboardAvoider, useIsKeyboardAvoided } from '../kit/KeyboardAvoider';
import { PullToRefresh } from '../loading/PullToRefresh';
import { useInsets } from '../kit/useInsets';
import { View } from '../kit/View';
import { useIsPageOnTop } from '../overlays/layers';
import { GradientStaticBackground } from '../backgrounds/GradientStaticBackground';
import { LoadFailure } from '../loading/LoadFailure';
import type { useRefresh } from '../loading/useRefresh';
import { useHeaderOffset } from './useHeaderOffset';

interface PageProps extends Pick<
  ScrollViewProps,
  'onScroll' | 'scrollEventThrottle' | 'keyboardShouldPersistTaps'
> {
  /** A header that stays above the content: below the navigator's header, or in its place where a route has none. */
  header?: ReactNode;
  /** A footer that stays below the content, such as an `ActionBar`. */
  footer?: ReactNode;
  /** The sky of the hour behind everything, also behind a header: for the screens of the tab bar. */
  hasSky?: boolean;
  /** Whether the navigator's header floats over the content. */
  isUnderHeader?: boolean;
  /** From `useRefresh`: reloads the page's queries when the page is pulled down at its top. */
  refresh?: ReturnType<typeof useRefresh>;
  /** Switches the page's own scrolling off, for content that scrolls by itself. */
  isFixed?: boolean;
  /** For a `PagedList` alone: it scrolls by the whole width of the window and keeps its rows in the column. */
  hasList?: boolean;
  children: ReactNode;
  ref?: Ref<ScrollView>;
}

export { pageWidth };

const column = { width: '100%', maxWidth: pageWidth, alignSelf: 'center' } as const;

/**
 * Edge to edge, Android doesn't resize the window for the keyboard; on iOS scroll views adjust their insets
 * themselves.
 */
function KeyboardRoom({ isCovered, children }: { isCovered?: boolean; children: ReactNode }) {
  const headerHeight = use(HeaderHeightContext) ?? 0;
  // A page below a dialog must not react to the dialog's keyboard.
  const isOnTop = useIsPageOnTop();
  if (Platform.OS !== 'android') return children;
  return (
    <KeyboardAvoider top={isCovered ? 0 : headerHeight} isEnabled={isOnTop}>
      {children}
    </KeyboardAvoider>
  );
}

/** A screen's ground and its one column of sections. */
export function Page({
  header,
  footer,
  hasSky,
  isUnderHeader,
  refresh,
  isFixed,
  hasList,
  children,
  ref,
  ...scroll
}: PageProps) {
  const { top: statusBar } = useInsets();
  const offset = useHeaderOffset();
  const isBelowHeader = use(HeaderShownContext);
  const isCovered = isUnderHeader || (hasSky && isBelowHeader);
  const top = isCovered ? offset.top : isBelowHeader ? 0 : statusBar;
  const contentTop = header ? 0 : top;
  const isKeyboardAvoided = useIsKeyboardAvoided();
  const sections = (refreshControl?: ScrollViewProps['refreshControl']) => (
    <ScrollView
      ref={ref}
      tabIndex={0}
      automaticallyAdjustKeyboardInsets={!isKeyboardAvoided}
      {...scroll}
      refreshControl={refreshControl}
      contentContainerStyle={[
        column,
        { gap: 24, paddingTop: contentTop + 12, paddingBottom: footer ? 12 : offset.bottom + 12 },
      ]}
    >
      {refresh?.hasFailed && (
        <View marginH="pagePad">
          <LoadFailure size="section" onRetry={refresh.onRefresh} />
        </View>
      )}
      {children}
    </ScrollView>
  );
  return (
    <View flex hidden bg={useGetBackgroundColor()}>
      {hasSky && <GradientStaticBackground />}
      <KeyboardRoom isCovered={isCovered}>
        {header && <View style={[column, { paddingTop: top }]}>{header}</View>}
        {isFixed || hasList ? (
          <View flex style={[!hasList && column, { paddingTop: contentTop }]}>
            {children}
          </View>
        ) : refresh ? (
          <PullToRefresh
            isRefreshing={refresh.isRefreshing}
            topOffset={contentTop}
            onRefresh={refresh.onRefresh}
          >
            {sections}
          </PullToRefresh>
        ) : (
          sections()
        )}
        {footer}
      </KeyboardRoom>
    </View>
  );
}
