/** A line from the top middle to the bottom middle that swings right and left three times, each time anew. */
export function swirlPath(width: number, height: number, random: () => number = Math.random): string {
  const middle = width / 2;
  const x = (from: number, to: number) => (from + random() * (to - from)) * width;
  const swing = (out: number, back: number, end: number) =>
    `C ${x(0.6, 0.8)} ${out * height} ${x(0.2, 0.4)} ${back * height} ${middle} ${end * height}`;
  return [`M ${middle} 0`, swing(0.1, 0.2, 0.3), swing(0.4, 0.5, 0.6), swing(0.7, 0.8, 1)].join(' ');
}
