import { useState } from 'react';

import { useTranslate } from '@/app-shell/language/useTranslate';
import { ActionBar } from '@/design-system/components/ActionBar';
import { Button } from '@/design-system/kit/Button';

import { useStore } from '../resultsContext';
import { PostScanModal } from './PostScanModal';

/** At the end of a scan's screen: saves it, or changes what was saved. */
export function SaveScanButton() {
  const t = useTranslate();
  const isSaved = useStore(({ product }) => Boolean(product.scan_saved));
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <ActionBar>
        <Button
          flex
          icon={isSaved ? 'edit_text' : 'heart'}
          iconRight
          label={t(isSaved ? 'modals.edit' : 'save')}
          onPress={() => setOpen(true)}
        />
      </ActionBar>
      <PostScanModal isOpen={isOpen} onClose={() => setOpen(false)} />
    </>
  );
}
