import type { ReactNode, Ref } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';

import { pageWidth } from '@/platform/device/screen';

import { useGetBackgroundColor } from '../colors/useGetBackgroundColor';
import { useInsets } from '../kit/useInsets';
import { View } from '../kit/View';
import { GradientStaticBackground } from './GradientStaticBackground';
import { useHeaderOffset } from './useHeaderOffset';

interface PageProps extends Pick<
  ScrollViewProps,
  'refreshControl' | 'onScroll' | 'scrollEventThrottle' | 'keyboardShouldPersistTaps'
> {
  /** Stays above the content, in place of the navigator's header. */
  header?: ReactNode;
  /** Stays below it: an `ActionBar`. */
  footer?: ReactNode;
  /** The sky of the hour behind everything: for the screens of the tab bar. */
  hasSky?: boolean;
  /** The navigator's header floats over the content. */
  isUnderHeader?: boolean;
  /** For content that scrolls by itself, a long list for instance. */
  isFixed?: boolean;
  children: ReactNode;
  ref?: Ref<ScrollView>;
}

export { pageWidth };

const column = { width: '100%', maxWidth: pageWidth, alignSelf: 'center' } as const;

/** A screen's ground and its one column of sections. */
export function Page({
  header,
  footer,
  hasSky,
  isUnderHeader,
  isFixed,
  children,
  ref,
  ...scroll
}: PageProps) {
  const { top: statusBar } = useInsets();
  const offset = useHeaderOffset();
  const top = isUnderHeader ? offset.top : 0;
  return (
    <View flex hidden bg={useGetBackgroundColor()}>
      {hasSky && <GradientStaticBackground />}
      {header && <View style={[column, { paddingTop: statusBar }]}>{header}</View>}
      {isFixed ? (
        <View flex style={[column, { paddingTop: top }]}>
          {children}
        </View>
      ) : (
        <ScrollView
          ref={ref}
          tabIndex={0}
          {...scroll}
          contentContainerStyle={[
            column,
            { gap: 24, paddingTop: top + 12, paddingBottom: footer ? 12 : offset.bottom + 12 },
          ]}
        >
          {children}
        </ScrollView>
      )}
      {footer}
    </View>
  );
}
