import { HeaderShownContext } from '@react-navigation/elements';
import type { ReactNode } from 'react';

import { pageWidth, widestApp } from '@/platform/device/screen';

import type { GroundToken } from '../colors/colorTable';
import { useGetBackgroundColor } from '../colors/useGetBackgroundColor';
import { Overlay, type OverlayProps } from './Overlay';
import { InnerInsets } from '../kit/InnerInsets';
import { TopBar } from '../kit/TopBar';
import { useInsets } from '../kit/useInsets';
import { View } from '../kit/View';

export interface ModalProps extends Pick<
  OverlayProps,
  'isOpen' | 'onClose' | 'onPressOutside' | 'label' | 'motion'
> {
  title?: string;
  /** Shows a title and a close button above the content. */
  hasTopBar?: boolean;
  bg?: GroundToken;
  useSafeArea?: boolean;
  /** Whether the content is a `Page`, which keeps a column of its own. */
  hasPage?: boolean;
  children?: ReactNode;
}

/** A whole screen of its own, above everything else. */
export function Modal({ isOpen, onClose, onPressOutside, motion, label, ...page }: ModalProps) {
  return (
    <Overlay
      {...{ isOpen, onClose, onPressOutside, motion }}
      label={label ?? page.title}
      place="fill"
      backdrop="$transparent"
    >
      <ModalPage {...page} onClose={onClose} />
    </Overlay>
  );
}

function ModalPage({
  title,
  hasTopBar,
  bg = '$backgroundGeneralLight',
  useSafeArea,
  hasPage,
  onClose,
  children,
}: Omit<ModalProps, 'isOpen'>) {
  const insets = useInsets();
  const ground = useGetBackgroundColor(bg);
  const top = useSafeArea || hasTopBar ? insets.top : 0;
  const bottom = useSafeArea ? insets.bottom : 0;
  return (
    <View flex bg={ground} pointerEvents="box-none" style={{ paddingTop: top, paddingBottom: bottom }}>
      {hasTopBar && (
        <View selfCenter style={{ width: '100%', maxWidth: pageWidth }}>
          <TopBar title={title} onClose={onClose} />
        </View>
      )}
      {/* The modal keeps clear of the system's bars, so an `ActionBar` in it needn't do so again. */}
      <InnerInsets top={top} bottom={bottom}>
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
      </InnerInsets>
    </View>
  );
}
