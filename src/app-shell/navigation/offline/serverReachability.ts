import { checkReachability } from '@/platform/network/network';
import { settings } from '@/platform/settings/settings';

const second = 1000;

/**
 * The content server decides whether the internet counts as reachable, since the app needs it as much as the
 * connection. A server that answers "try later" is reachable.
 */
export const watchServer = () =>
  checkReachability({
    url: `${settings.serverURL}/api/ping`,
    method: 'HEAD',
    reached: (status) => status === 429 || (status >= 200 && status < 400),
    every: 90 * second,
    whileUnreachable: 10 * second,
  });
