import type { ReactNode } from 'react';

import { useTranslate } from '@/app-shell/language/useTranslate';

import type { ColorToken } from '../colors/colorTable';
import { useGetBackgroundColor } from '../colors/useGetBackgroundColor';
import { Modal } from '../kit/Modal';

interface SimpleModalFullScreenProps {
  isOpen?: boolean;
  onClose?: () => void;
  header?: string;
  /** `header` is the key of a text. */
  use_t?: boolean;
  bg?: ColorToken;
  useSafeArea?: boolean;
  children?: ReactNode;
}

/** A screen of its own above the others, with a title and a close button. */
export function SimpleModalFullScreen({
  isOpen = false,
  onClose,
  header = '',
  use_t = false,
  bg = '$backgroundElevated',
  useSafeArea,
  children,
}: SimpleModalFullScreenProps) {
  const t = useTranslate();
  return (
    <Modal
      hasTopBar
      isOpen={isOpen}
      onClose={onClose}
      title={use_t ? t(header) : header}
      motion={bg === '$transparent' ? 'fade' : 'rise'}
      bg={useGetBackgroundColor(bg)}
      useSafeArea={useSafeArea}
    >
      {children}
    </Modal>
  );
}
