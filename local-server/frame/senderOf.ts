import { isIPv6 } from 'node:net';

/** Whom limits count together. An IPv6 address is one of billions that its owner has: their first half is the same. */
export function senderOf(address: string): string {
  if (!isIPv6(address) || address.includes('.')) return address;
  const [first = [], last = []] = address.split('::').map((part) => part.split(':').filter(Boolean));
  const zeros = Array<string>(8 - first.length - last.length).fill('0');
  return [...first, ...zeros, ...last].slice(0, 4).join(':');
}
