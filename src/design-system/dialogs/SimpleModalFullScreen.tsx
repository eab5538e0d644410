import type { ReactNode } from 'react';

import { useTranslate } from '@/language/useTranslate';

import type { GroundToken } from '../colors/colorTable';
import { Modal } from '../overlays/Modal';

interface SimpleModalFullScreenProps {
  isOpen?: boolean;
  onClose?: () => void;
  header?: string;
  /** What a screen reader calls a dialog without a title. */
  label?: string;
  /** `header` is the key of a text. */
  use_t?: boolean;
  bg?: GroundToken;
  useSafeArea?: boolean;
  hasPage?: boolean;
  children?: ReactNode;
}

/** A screen of its own above the others, with a title and a close button. */
export function SimpleModalFullScreen({
  isOpen = false,
  onClose,
  header = '',
  label,
  use_t = false,
  bg = '$backgroundGeneralLight',
  useSafeArea,
  hasPage,
  children,
}: SimpleModalFullScreenProps) {
  const t = useTranslate();
  return (
    <Modal
      hasTopBar
      isOpen={isOpen}
      onClose={onClose}
      label={label}
      title={use_t ? t(header) : header}
      motion={bg === '$transparent' ? 'fade' : 'rise'}
      bg={bg}
      useSafeArea={useSafeArea}
      hasPage={hasPage}
    >
      {children}
    </Modal>
  );
}
