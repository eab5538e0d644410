import type { ReactNode } from 'react';

import { Dialog } from '../kit/Dialog';
import { useInsets } from '../kit/useInsets';
import { getMargins } from './getMargins';

interface SimpleModalNoScrollNoHeaderAdjustableProps {
  isOpen?: boolean;
  onClose?: () => void;
  children?: ReactNode;
}

/** A bottom dialog without a title, as high as its content up to four fifths of the screen. */
export function SimpleModalNoScrollNoHeaderAdjustable({
  isOpen = false,
  onClose,
  children,
}: SimpleModalNoScrollNoHeaderAdjustableProps) {
  const { paddingBottom } = getMargins(useInsets().bottom);
  return (
    <Dialog
      ignoresSafeArea
      isOpen={isOpen}
      onClose={onClose}
      containerStyle={{ maxHeight: '80%', paddingBottom }}
    >
      {children}
    </Dialog>
  );
}
