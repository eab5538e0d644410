/** A cache: for one answer, the same question and its sentences are read a dozen times. */
export function remembering<Result>(read: (text: string) => Result, most = 1000): (text: string) => Result {
  const remembered = new Map<string, Result>();
  return (text) => {
    const known = remembered.get(text);
    if (known !== undefined) return known;
    const result = read(text);
    if (remembered.size >= most) remembered.clear();
    remembered.set(text, result);
    return result;
  };
}
