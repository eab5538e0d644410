/** The first `count` rows in order, without sorting the rest: a page of hits is a few of many thousands. */
export function firstRows(
  rows: Iterable<number>,
  count: number,
  compare: (one: number, other: number) => number,
): number[] {
  if (count <= 0) return [];
  // A binary heap with the worst of the kept rows on top.
  const kept: number[] = [];
  for (const row of rows) {
    if (kept.length < count) {
      kept.push(row);
      moveUp(kept, compare);
    } else if (compare(row, kept[0]!) < 0) {
      kept[0] = row;
      moveDown(kept, compare);
    }
  }
  return kept.sort(compare);
}

function moveUp(heap: number[], compare: (one: number, other: number) => number) {
  let at = heap.length - 1;
  while (at > 0) {
    const parent = (at - 1) >> 1;
    if (compare(heap[at]!, heap[parent]!) <= 0) return;
    swap(heap, at, parent);
    at = parent;
  }
}

function moveDown(heap: number[], compare: (one: number, other: number) => number) {
  let at = 0;
  for (;;) {
    const left = 2 * at + 1;
    if (left >= heap.length) return;
    const right = left + 1;
    const last = right < heap.length && compare(heap[right]!, heap[left]!) > 0 ? right : left;
    if (compare(heap[last]!, heap[at]!) <= 0) return;
    swap(heap, at, last);
    at = last;
  }
}

function swap(heap: number[], one: number, other: number) {
  [heap[one], heap[other]] = [heap[other]!, heap[one]!];
}
