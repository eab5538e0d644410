/**
 * Red, green and blue from 0 to 255, and alpha: of "#RRGGBB", "rgb(…)" or "rgba(…)". Nothing for other values,
 * such as "transparent".
 */
export function channelsOf(color: string): number[] | undefined {
  const hex = /^#([0-9a-f]{6})$/i.exec(color)?.[1];
  if (hex) return [...[0, 2, 4].map((at) => parseInt(hex.slice(at, at + 2), 16)), 1];
  const channels = /^rgba?\(([^)]*)\)$/.exec(color)?.[1]?.split(',').map(Number);
  return channels?.length === 3 ? [...channels, 1] : channels;
}
