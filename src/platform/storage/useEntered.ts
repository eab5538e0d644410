import { useEffect, useState } from 'react';

import { windowId } from '../windows/windowId';
import { changeDraft, dropDraft, readDraft } from './drafts';

interface Entered<Value> {
  value: Value;
  before: Value;
  at: number;
}

/** After it nobody remembers what was left unsaved, and would save it unseen with the next change. */
const longestBreak = 60 * 60 * 1000;

const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);

/**
 * As `useState`, for what somebody enters in a form and has yet to save: a page that is loaded anew finds it again,
 * and whoever leaves the form gives it up. What was saved elsewhere since is newer: then it begins with `saved`.
 */
export function useEntered<Value>(form: string, saved: Value) {
  // Two windows can have the same form open, and neither may show what the other one hasn't saved.
  const draft = `${windowId}${form}`;
  const [before] = useState(saved);
  const [value, setValue] = useState(() => {
    const { value: entered = before, before: known, at = 0 } = readDraft<Entered<Value>>(draft);
    return isSame(known, before) && Date.now() - at < longestBreak ? entered : before;
  });
  useEffect(() => {
    if (isSame(value, before)) dropDraft(draft);
    else changeDraft<Entered<Value>>(draft, { value, before, at: Date.now() });
  }, [draft, value, before]);
  useEffect(() => () => dropDraft(draft), [draft]);
  return [value, setValue] as const;
}
