import { useState } from 'react';

import { LoaderScreenComponent } from '@/design-system/loading/LoaderScreenComponent';

import { ModalRemember } from './ModalRemember';

/** While the photos are judged: what is being done, and first of all a word for the user. */
export function ScanWait() {
  const [isOpen, setOpen] = useState(true);
  return (
    <>
      <LoaderScreenComponent loading mKey="faceScanner" duration={25000} />
      <ModalRemember isOpen={isOpen} onCloseModal={() => setOpen(false)} />
    </>
  );
}
