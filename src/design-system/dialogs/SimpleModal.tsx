import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import type { GroundToken } from '../colors/colorTable';
import { useGetBackgroundColor } from '../colors/useGetBackgroundColor';
import { Sheet } from '../overlays/Sheet';
import { useWindowInsets } from '../kit/useInsets';
import { getMargins } from './getMargins';

interface SimpleModalProps {
  isOpen?: boolean;
  onClose?: () => void;
  header?: string;
  /** The dialog's name for screen readers, when its title stands in the content. */
  label?: string;
  /** Blurs the page behind the dialog. */
  enableModalBlur?: boolean;
  bg?: GroundToken;
  children?: ReactNode;
}

/** A bottom dialog with a title and scrolling content. */
export function SimpleModal({
  isOpen = false,
  onClose,
  header = '',
  label,
  enableModalBlur = false,
  bg,
  children,
}: SimpleModalProps) {
  const { paddingBottom } = getMargins(useWindowInsets().bottom);
  return (
    <Sheet
      ignoresSafeArea
      isOpen={isOpen}
      onClose={onClose}
      title={header}
      label={header || label}
      isBlurred={enableModalBlur}
      bg={useGetBackgroundColor(bg ?? '$backgroundElevatedLight')}
      containerStyle={{ paddingBottom }}
      contentStyle={styles.content}
    >
      {children}
    </Sheet>
  );
}

const styles = StyleSheet.create({ content: { padding: 6 } });
