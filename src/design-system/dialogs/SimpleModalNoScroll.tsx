import type { ReactNode } from 'react';

import { Dialog } from '../overlays/Dialog';

interface SimpleModalNoScrollProps {
  isOpen?: boolean;
  onClose?: () => void;
  headerTitle?: string;
  children?: ReactNode;
}

export function SimpleModalNoScroll({
  isOpen = false,
  onClose,
  headerTitle,
  children,
}: SimpleModalNoScrollProps) {
  return (
    <Dialog isOpen={isOpen} onClose={onClose} title={headerTitle}>
      {children}
    </Dialog>
  );
}
