import { useEffect, useState } from 'react';

import { readEntry, removeEntry, writeEntry } from './windowEntries';

interface Entered<Value> {
  value: Value;
  before: Value;
}

/** After it nobody remembers what was left unsaved, and would save it unseen with the next change. */
const longestBreak = 60 * 60 * 1000;

const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);

/**
 * As `useState`, for what somebody enters in a form and has yet to save. The same window finds it again after a reload,
 * for an hour, and as long as `saved` is what it was: what was saved elsewhere since is newer. Whoever leaves the form
 * gives it up. `form` names the form and the thing that it changes.
 */
export function useEntered<Value>(form: string, saved: Value) {
  const entry = `form/${form}`;
  const [before] = useState(saved);
  const [value, setValue] = useState(() => {
    const known = readEntry<Entered<Value>>(entry);
    const isOpen = known && Date.now() - known.at < longestBreak && isSame(known.value.before, before);
    return isOpen ? known.value.value : before;
  });
  useEffect(() => {
    if (!isSame(value, before)) writeEntry<Entered<Value>>(entry, { value, before });
    return () => removeEntry(entry);
  }, [entry, value, before]);
  return [value, setValue] as const;
}
