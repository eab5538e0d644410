import { useState } from 'react';

import { LoaderScreenComponent } from '@/design-system/loading/LoaderScreenComponent';

import { ModalRemember } from './ModalRemember';

/** Shown while photos are analyzed: the progress, below a dialog that reassures the user. */
export function ScanWait() {
  const [isOpen, setOpen] = useState(true);
  return (
    <>
      <LoaderScreenComponent loading mKey="faceScanner" duration={25000} />
      <ModalRemember isOpen={isOpen} onCloseModal={() => setOpen(false)} />
    </>
  );
}
