import { checkReachability } from '@/platform/network/network';
import { settings } from '@/platform/settings/settings';

const second = 1000;

/**
 * The internet counts as reachable while the content server answers: without it the app can do as little as
 * without a connection. A server that asks for patience is there.
 */
export const watchServer = () =>
  checkReachability({
    url: `${settings.serverURL}/api/ping`,
    method: 'HEAD',
    reached: (status) => status === 429 || (status >= 200 && status < 400),
    every: 90 * second,
    whileUnreachable: 10 * second,
  });
