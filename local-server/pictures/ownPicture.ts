/**
 * The address of a picture on this server, without the host that somebody reached it by; undefined for any other.
 * What people share is seen by others, whose browsers must call no stranger for it.
 */
export function ownPicture(address: unknown): string | undefined {
  const text = String(address);
  const base = 'http://localhost';
  if (!URL.canParse(text, base)) return undefined;
  const { pathname, search } = new URL(text, base);
  return /^\/(uploads|pictures|v0\/b)\//.test(pathname) ? pathname + search : undefined;
}
