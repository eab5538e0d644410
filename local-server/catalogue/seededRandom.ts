export interface SeededRandom {
  /** A number from 0 to 1, without 1. */
  next(): number;
  /** A whole number from `from` to `to`, both included. */
  whole(from: number, to: number): number;
  chance(probability: number): boolean;
  pick<Entry>(list: readonly Entry[]): Entry;
  /** Random entries, in the order of the list. */
  some<Entry>(list: readonly Entry[], count: number): Entry[];
}

/**
 * Random numbers that are the same on every machine. Each product has its own source, named after it, so that a new
 * product doesn't change the others.
 */
export function seededRandom(name: string): SeededRandom {
  let state = 2166136261;
  for (let at = 0; at < name.length; at += 1) state = Math.imul(state ^ name.charCodeAt(at), 16777619);

  const next = () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 4294967296;
  };
  const whole = (from: number, to: number) => from + Math.floor(next() * (to - from + 1));
  return {
    next,
    whole,
    chance: (probability) => next() < probability,
    pick: (list) => list[whole(0, list.length - 1)]!,
    some(list, count) {
      const chosen = list.map((entry, place) => ({ entry, place, order: next() }));
      chosen.sort((one, other) => one.order - other.order);
      return chosen
        .slice(0, count)
        .sort((one, other) => one.place - other.place)
        .map(({ entry }) => entry);
    },
  };
}
