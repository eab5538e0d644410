/** The same red, green and blue, let through: "#RRGGBB" and 0.2 give "rgba(r, g, b, 0.2)". */
export function withAlpha(color: string, alpha: number): string {
  const hex = /^#([0-9a-f]{6})$/i.exec(color)?.[1];
  const channels = hex
    ? [0, 2, 4].map((at) => parseInt(hex.slice(at, at + 2), 16))
    : (/^rgba?\(([^)]*)\)$/.exec(color)?.[1]?.split(',').slice(0, 3).map(Number) ?? []);
  return channels.length === 3 ? `rgba(${channels.join(', ')}, ${alpha})` : color;
}
