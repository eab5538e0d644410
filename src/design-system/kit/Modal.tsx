import type { ReactNode } from 'react';

import { widestApp } from '@/platform/device/screen';

import type { ColorToken } from '../colors/colorTable';
import { Overlay, type OverlayProps } from '../overlays/Overlay';
import { TopBar } from './TopBar';
import { useInsets } from './useInsets';
import { View } from './View';

export interface ModalProps extends Pick<
  OverlayProps,
  'isOpen' | 'onClose' | 'onPressOutside' | 'label' | 'motion'
> {
  title?: string;
  /** A title and a close button above the content. */
  hasTopBar?: boolean;
  bg?: ColorToken;
  useSafeArea?: boolean;
  children?: ReactNode;
}

/** A whole screen of its own, above everything else. */
export function Modal({
  title,
  hasTopBar,
  bg = '$backgroundElevatedLight',
  useSafeArea,
  label = title,
  children,
  ...overlay
}: ModalProps) {
  const insets = useInsets();
  return (
    <Overlay {...overlay} label={label} place="fill" backdrop="$transparent">
      <View
        flex
        bg={bg}
        pointerEvents="box-none"
        style={useSafeArea && { paddingTop: insets.top, paddingBottom: insets.bottom }}
      >
        <View flex selfCenter pointerEvents="box-none" style={{ width: '100%', maxWidth: widestApp }}>
          {hasTopBar && <TopBar title={title} onClose={overlay.onClose} />}
          {children}
        </View>
      </View>
    </Overlay>
  );
}
