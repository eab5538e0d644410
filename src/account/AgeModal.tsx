import { useTranslate } from '@/language/useTranslate';
import { Dialog } from '@/design-system/overlays/Dialog';

import { AgeInner, type AgeInnerProps } from './AgeInner';

export function AgeModal({ isOpen = false, ...inner }: AgeInnerProps & { isOpen?: boolean }) {
  const t = useTranslate();
  return (
    <Dialog isOpen={isOpen} onClose={inner.onClose} label={t('globalModals.ageModal.heading')}>
      <AgeInner {...inner} />
    </Dialog>
  );
}
