/** A ring that fills its square, for a line that begins at the top and runs clockwise. */
export function ringShape(size: number, thickness: number) {
  const middle = size / 2;
  const radius = (size - thickness) / 2;
  return {
    circle: { cx: middle, cy: middle, r: radius, fill: 'none', strokeWidth: thickness },
    length: 2 * Math.PI * radius,
    fromTop: `rotate(-90 ${middle} ${middle})`,
  };
}
