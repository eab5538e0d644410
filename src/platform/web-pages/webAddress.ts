/**
 * The host of an http(s) address, parsed as browsers do, with backslashes as slashes; undefined for any other scheme.
 */
export function webHost(address: string): string | undefined {
  return /^https?:\/\/([^/\\?#\s]+)/i
    .exec(address)?.[1]
    ?.replace(/^.*@|:\d+$/g, '')
    .toLowerCase();
}

interface PageRequest {
  url: string;
  /** False for a frame within the page; missing on some Android versions. */
  isTopFrame?: boolean;
}

/**
 * Whether a page inside the app may load an address: its links may not lead to social networks, though the app itself
 * may open such a page. Frames may load anything.
 */
export const mayLoad = (
  { url, isTopFrame }: PageRequest,
  start: string,
  externalHosts: readonly string[],
): boolean => isTopFrame === false || url === start || !opensOutside(url, externalHosts);

/** Whether an address opens in another program: social networks do, and everything that is no web page. */
export function opensOutside(address: string, externalHosts: readonly string[]): boolean {
  const host = webHost(address);
  return !host || externalHosts.some((external) => host === external || host.endsWith(`.${external}`));
}
