import { networkInterfaces } from 'node:os';

const { HOST } = process.env;

/** By which name the network knows this computer; undefined while HOST lets nobody in. */
export const networkHost = ['0.0.0.0', '::'].includes(HOST) ? firstAddress() : HOST || undefined;

function firstAddress() {
  const addresses = Object.values(networkInterfaces()).flat();
  return addresses.find(({ family, internal }) => family === 'IPv4' && !internal)?.address;
}
