import type { ReactNode } from 'react';

import { Dialog } from '../overlays/Dialog';

interface SimpleModalCenterProps {
  isOpen?: boolean;
  onClose?: () => void;
  /** What a screen reader calls the dialog. */
  label?: string;
  children?: ReactNode;
}

export const SimpleModalCenter = ({ isOpen = false, ...dialog }: SimpleModalCenterProps) => (
  <Dialog place="center" isOpen={isOpen} {...dialog} />
);
