import { HeaderShownContext } from '@react-navigation/elements';
import type { ReactNode } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { pageWidth, widestApp } from '@/platform/device/screen';

import type { GroundToken } from '../colors/colorTable';
import { useGetBackgroundColor } from '../colors/useGetBackgroundColor';
import { Overlay, type OverlayProps } from './Overlay';
import { TopBar } from '../kit/TopBar';
import { useInsets } from '../kit/useInsets';
import { View } from '../kit/View';

export interface ModalProps extends Pick<
  OverlayProps,
  'isOpen' | 'onClose' | 'onPressOutside' | 'label' | 'motion'
> {
  title?: string;
  /** A title and a close button above the content. */
  hasTopBar?: boolean;
  bg?: GroundToken;
  useSafeArea?: boolean;
  /** The content is a `Page`, which keeps a column of its own. */
  hasPage?: boolean;
  children?: ReactNode;
}

/** A whole screen of its own, above everything else. */
export function Modal({
  title,
  hasTopBar,
  bg = '$backgroundGeneralLight',
  useSafeArea,
  hasPage,
  label = title,
  children,
  ...overlay
}: ModalProps) {
  const insets = useInsets();
  const ground = useGetBackgroundColor(bg);
  const top = useSafeArea || hasTopBar ? insets.top : 0;
  const bottom = useSafeArea ? insets.bottom : 0;
  return (
    <Overlay {...overlay} label={label} place="fill" backdrop="$transparent">
      <View flex bg={ground} pointerEvents="box-none" style={{ paddingTop: top, paddingBottom: bottom }}>
        {hasTopBar && (
          <View selfCenter style={{ width: '100%', maxWidth: pageWidth }}>
            <TopBar title={title} onClose={overlay.onClose} />
          </View>
        )}
        {/* What the modal keeps clear itself, an `ActionBar` in it needn't keep clear again. */}
        <SafeAreaInsetsContext value={{ ...insets, top: insets.top - top, bottom: insets.bottom - bottom }}>
          {hasPage ? (
            // Inside a modal there is no navigator header to keep clear of.
            <HeaderShownContext value={false}>{children}</HeaderShownContext>
          ) : (
            <View
              flex
              selfCenter
              pointerEvents="box-none"
              style={{ width: '100%', maxWidth: hasTopBar ? pageWidth : widestApp }}
            >
              {children}
            </View>
          )}
        </SafeAreaInsetsContext>
      </View>
    </Overlay>
  );
}
