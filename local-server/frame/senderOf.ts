import { isIPv6 } from 'node:net';

/** The client behind an address, for limits. An IPv6 client has billions of addresses with the same first half. */
export function senderOf(address: string): string {
  if (!isIPv6(address) || address.includes('.')) return address;
  const [first = [], last = []] = address.split('::').map((part) => part.split(':').filter(Boolean));
  const zeros = Array<string>(8 - first.length - last.length).fill('0');
  return [...first, ...zeros, ...last].slice(0, 4).join(':');
}
