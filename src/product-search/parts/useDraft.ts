import { useState } from 'react';

/** An unsaved change of a saved value; dropped when the value is changed elsewhere. */
export function useDraft<Saved, Draft>(
  saved: Saved,
  read: (saved: Saved) => Draft,
): [Draft, (draft: Draft) => void] {
  const [edited, setEdited] = useState({ saved, draft: read(saved) });
  if (edited.saved !== saved) setEdited({ saved, draft: read(saved) });
  return [edited.draft, (draft) => setEdited({ saved, draft })];
}
