import { channelsOf } from './channelsOf';

/** Makes a colour transparent: "#RRGGBB" and 0.2 give "rgba(r, g, b, 0.2)". */
export function withAlpha(color: string, alpha: number): string {
  const channels = channelsOf(color);
  return channels ? `rgba(${channels.slice(0, 3).join(', ')}, ${alpha})` : color;
}
