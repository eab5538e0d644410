import { useEffect, useState } from 'react';

import { changeDraft, dropDraft, readDraft } from './drafts';

interface Entered<Value> {
  value: Value;
  before: Value;
}

const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);

/**
 * As `useState`, for what somebody enters in a form and has yet to save: a page that is loaded anew finds it again,
 * and whoever leaves the form gives it up. What was saved elsewhere since is newer: then it begins with `saved`.
 */
export function useEntered<Value>(form: string, saved: Value) {
  const [before] = useState(saved);
  const [value, setValue] = useState(() => {
    const draft = readDraft<Entered<Value>>(form);
    return draft.value !== undefined && isSame(draft.before, before) ? draft.value : before;
  });
  useEffect(() => {
    if (isSame(value, before)) dropDraft(form);
    else changeDraft<Entered<Value>>(form, { value, before });
  }, [form, value, before]);
  useEffect(() => () => dropDraft(form), [form]);
  return [value, setValue] as const;
}
