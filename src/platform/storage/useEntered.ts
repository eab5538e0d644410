import { useEffect, useState } from 'react';

import { readEntry, removeEntry, writeEntry } from './windowEntries';

interface Entered<Value> {
  value: Value;
  before: Value;
}

const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);

/**
 * As `useState`, for what somebody enters in a form and has yet to save. A reload within an hour keeps it, unless
 * `saved` has changed; leaving the form discards it. `form` names the form and the thing that it changes.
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
