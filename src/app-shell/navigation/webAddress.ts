/**
 * The host of a web address, a backslash counting as a slash as it does for browsers; nothing for mail addresses,
 * scripts and whatever else is no web page.
 */
export function webHost(address: string): string | undefined {
  return /^https?:\/\/([^/\\?#\s]+)/i
    .exec(address)?.[1]
    ?.replace(/^.*@|:\d+$/g, '')
    .toLowerCase();
}

/** Social networks and everything that is no web page belong to other programs. */
export function opensOutside(address: string, externalHosts: readonly string[]): boolean {
  const host = webHost(address);
  return !host || externalHosts.some((external) => host === external || host.endsWith(`.${external}`));
}
