import type { ReactNode } from 'react';

export interface PickerItem<Value extends string | number> {
  value: Value;
  label: string;
  isDisabled?: boolean;
  /** Draws the item itself, in place of its label. */
  renderItem?: (state: PickerRowState) => ReactNode;
}

export interface PickerRowState {
  isSelected: boolean;
  isItemDisabled: boolean;
}

/**
 * Switches one value on or off. Values that no item stands for (from a newer server, or an item that is gone)
 * stay in the selection untouched.
 */
export const toggled = <Value>(selection: readonly Value[], value: Value): Value[] =>
  selection.includes(value) ? selection.filter((other) => other !== value) : [...selection, value];

/** Repeats the user's changes to a selection on the newer selection that has replaced it. */
export const carriedOver = <Value>(
  chosen: readonly Value[],
  before: readonly Value[],
  now: readonly Value[],
): Value[] => [
  ...now.filter((value) => chosen.includes(value) || !before.includes(value)),
  ...chosen.filter((value) => !before.includes(value) && !now.includes(value)),
];

const plain = (text: string) => text.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase();

/** Items whose label holds the words, whatever their accents and letter case. */
export function matching<Item extends { label: string }>(
  items: readonly Item[],
  words: string,
): readonly Item[] {
  const wanted = plain(words.trim());
  return wanted ? items.filter(({ label }) => plain(label).includes(wanted)) : items;
}

/** What the closed field shows: the chosen labels, or the bare value where no item has it. */
export const labelsOf = <Value extends string | number>(
  items: readonly PickerItem<Value>[],
  selection: readonly Value[],
): string => selection.map((value) => items.find((item) => item.value === value)?.label ?? value).join(', ');
