const zones = ['Europe/Madrid', 'America/New_York', 'Pacific/Auckland', 'Asia/Tokyo'];

function isDay(timeZone: string): boolean {
  const hour = Number(new Date().toLocaleString('en-GB', { hour: 'numeric', timeZone }));
  return hour >= 7 && hour < 16;
}

/**
 * The time zone of browser, server and tests: one in which it is daytime, so that no run crosses midnight or the
 * beginning of the evening. TIME_ZONE overrides it.
 */
export const timeZone = (process.env.TIME_ZONE ??= zones.find(isDay)!);
