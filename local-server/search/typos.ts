/** Typing errors forgiven in a word of this length. */
const forgivenTypos = (length: number) => (length < 5 ? 0 : length < 9 ? 1 : 2);

/**
 * Errors that turn the word that was asked for into `word`, or into its beginning when the asked word is
 * still being typed; undefined when there are more than its length forgives.
 */
export function typosBetween(asked: string, word: string, unfinished: boolean): number | undefined {
  if (word === asked || (unfinished && word.startsWith(asked))) return 0;
  const forgiven = forgivenTypos(asked.length);
  // People seldom miss the first letter: a difference there counts twice.
  const firstLetter = asked[0] === word[0] ? 0 : 1;
  if (forgiven - firstLetter < 1) return undefined;
  if (asked.length - word.length > forgiven || (!unfinished && word.length - asked.length > forgiven)) {
    return undefined;
  }
  const beginning = word.slice(0, asked.length + forgiven);
  const typos = editDistance(asked, beginning, unfinished, forgiven) + firstLetter;
  return typos <= forgiven ? typos : undefined;
}

/** Letters to add, drop, change or swap with their neighbour; Infinity as soon as there must be more than `most`. */
function editDistance(asked: string, word: string, toAnyBeginning: boolean, most: number): number {
  let beforeLast: number[] = [];
  let last = Array.from({ length: word.length + 1 }, (_, column) => column);
  for (let row = 1; row <= asked.length; row += 1) {
    const current = [row];
    let fewest = row;
    for (let column = 1; column <= word.length; column += 1) {
      const change = asked[row - 1] === word[column - 1] ? 0 : 1;
      let cost = Math.min(last[column]! + 1, current[column - 1]! + 1, last[column - 1]! + change);
      if (row > 1 && asked[row - 1] === word[column - 2] && asked[row - 2] === word[column - 1]) {
        cost = Math.min(cost, beforeLast[column - 2]! + 1);
      }
      current.push(cost);
      fewest = Math.min(fewest, cost);
    }
    if (fewest > most) return Infinity;
    beforeLast = last;
    last = current;
  }
  return toAnyBeginning ? Math.min(...last) : last[word.length]!;
}
