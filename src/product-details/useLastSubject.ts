import { useState } from 'react';

import type { SheetSubject } from './resultsStore';

/** What a sheet explains, also while it closes, when the store has forgotten it. */
export function useLastSubject(isOpen: boolean, subject: SheetSubject): SheetSubject {
  const [last, setLast] = useState(subject);
  if (isOpen && last !== subject) setLast(subject);
  return isOpen ? subject : last;
}
