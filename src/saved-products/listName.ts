import { readableName } from '@/language/readableText';
import type { SavedList } from '@/server-access/endpoints/savedProducts';

import type { NewList } from './listWrites';

export const longestListName = 150;

/** What becomes of a typed name: refused with an alert, unchanged, or accepted. */
type NameDecision =
  | { alert: 'alertLong' | 'alertShort' | 'alertExists' }
  | { isUnchanged: true }
  | { list: Required<NewList>; isRenamed: boolean };

/** Checks the typed name and emoji of a new list, or of the `edited` one. */
export function decideOnName(
  typed: Required<NewList>,
  names: readonly string[],
  edited?: SavedList,
): NameDecision {
  const listName = readableName(typed.listName.toLowerCase());
  const emoji = typed.emoji.trim();
  const isSameEmoji = emoji === (edited?.emoji ?? '').trim();
  if (edited && listName === edited.listName) {
    return isSameEmoji ? { isUnchanged: true } : { list: { listName, emoji }, isRenamed: false };
  }
  if (listName.length > longestListName) return { alert: 'alertLong' };
  if (listName.length < 2) return { alert: 'alertShort' };
  if (!names.includes(listName)) return { list: { listName, emoji }, isRenamed: Boolean(edited) };
  if (!edited || isSameEmoji) return { alert: 'alertExists' };
  return { list: { listName: edited.listName, emoji }, isRenamed: false };
}

/** A list's emoji: the server stores two UTF-16 code units of it, and half a surrogate pair would be broken. */
export function cutEmoji(text: string): string {
  const kept = text.slice(0, 2);
  return /^.[\uD800-\uDBFF]$/.test(kept) ? kept.slice(0, 1) : kept;
}
