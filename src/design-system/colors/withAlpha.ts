import { channelsOf } from './channelsOf';

/** The same red, green and blue, let through: "#RRGGBB" and 0.2 give "rgba(r, g, b, 0.2)". */
export function withAlpha(color: string, alpha: number): string {
  const channels = channelsOf(color);
  return channels ? `rgba(${channels.slice(0, 3).join(', ')}, ${alpha})` : color;
}
