import { useState } from 'react';

/** What the user makes of a saved value before saving again; a value that is saved elsewhere takes its place. */
export function useDraft<Saved, Draft>(
  saved: Saved,
  read: (saved: Saved) => Draft,
): [Draft, (draft: Draft) => void] {
  const [edited, setEdited] = useState({ saved, draft: read(saved) });
  if (edited.saved !== saved) setEdited({ saved, draft: read(saved) });
  return [edited.draft, (draft) => setEdited({ saved, draft })];
}
