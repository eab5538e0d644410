import type { ReactNode } from 'react';

import { Dialog } from '../overlays/Dialog';
import { useWindowInsets } from '../kit/useInsets';
import { getMargins } from './getMargins';

interface SimpleModalNoScrollNoHeaderAdjustableProps {
  isOpen?: boolean;
  onClose?: () => void;
  /** What a screen reader calls the dialog. */
  label?: string;
  children?: ReactNode;
}

/** A bottom dialog without a title, as high as its content up to four fifths of the screen. */
export function SimpleModalNoScrollNoHeaderAdjustable({
  isOpen = false,
  onClose,
  label,
  children,
}: SimpleModalNoScrollNoHeaderAdjustableProps) {
  const { paddingBottom } = getMargins(useWindowInsets().bottom);
  return (
    <Dialog
      ignoresSafeArea
      isOpen={isOpen}
      onClose={onClose}
      label={label}
      containerStyle={{ maxHeight: '80%', paddingBottom }}
    >
      {children}
    </Dialog>
  );
}
