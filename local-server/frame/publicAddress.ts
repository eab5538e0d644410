import type { Service } from './service';

/** Tells a device which address it calls from. */
export function createPublicAddress(): Service {
  return {
    name: 'public address',
    handle: async ({ path, remoteAddress }) =>
      path === '/public-ip'
        ? { status: 200, body: { ip: remoteAddress.replace(/^::ffff:/, '') } }
        : undefined,
  };
}
