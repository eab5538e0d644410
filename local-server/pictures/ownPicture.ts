/** The longest address in characters, twice what one with a token has: lists hold hundreds of them. */
const longest = 600;

/**
 * The path of a picture on this server; undefined for any other address. Shared records are shown to others, and a
 * foreign picture would let its host track them.
 */
export function ownPicture(address: unknown): string | undefined {
  const text = String(address);
  const base = 'http://localhost';
  if (text.length > longest || !URL.canParse(text, base)) return undefined;
  const { pathname, search } = new URL(text, base);
  return /^\/(uploads|pictures|v0\/b)\//.test(pathname) ? pathname + search : undefined;
}
