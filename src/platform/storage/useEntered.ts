import { useEffect, useState } from 'react';

import { readEntry, removeEntry, writeEntry } from './windowEntries';

interface Entered<Value> {
  value: Value;
  before: Value;
}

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
    return known && isSame(known.before, before) ? known.value : before;
  });
  useEffect(() => {
    if (!isSame(value, before)) writeEntry<Entered<Value>>(entry, { value, before });
    return () => removeEntry(entry);
  }, [entry, value, before]);
  return [value, setValue] as const;
}
