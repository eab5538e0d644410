import { useState } from 'react';

import type { SheetSubject } from './resultsStore';

/**
 * The subject of an explanation sheet. While the sheet closes, the last one stays, since the store has already dropped
 * it.
 */
export function useLastSubject(isOpen: boolean, subject: SheetSubject): SheetSubject {
  const [last, setLast] = useState(subject);
  if (isOpen && last !== subject) setLast(subject);
  return isOpen ? subject : last;
}
