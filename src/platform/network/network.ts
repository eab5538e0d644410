import {
  addEventListener,
  configure,
  refresh,
  useNetInfo,
  type NetInfoState,
} from '@react-native-community/netinfo';

export interface NetworkState {
  /** Null while it is not known. */
  isConnected: boolean | null;
  /** Whether the address of `checkReachability` answers. */
  isReachable: boolean | null;
}

interface ReachabilityCheck {
  url: string;
  method: 'HEAD' | 'GET';
  reached: (status: number) => boolean;
  /** Milliseconds until the next check while the address answers, and while it doesn't. */
  every: number;
  whileUnreachable: number;
}

const stateOf = ({ isConnected, isInternetReachable }: NetInfoState): NetworkState => ({
  isConnected,
  isReachable: isInternetReachable,
});

export function checkReachability({
  url,
  method,
  reached,
  every,
  whileUnreachable,
}: ReachabilityCheck): void {
  configure({
    reachabilityUrl: url,
    reachabilityMethod: method,
    reachabilityTest: async ({ status }) => reached(status),
    reachabilityLongTimeout: every,
    reachabilityShortTimeout: whileUnreachable,
    useNativeReachability: false,
  });
}

export const useNetworkState = (): NetworkState => stateOf(useNetInfo());

export const onNetworkChange = (listener: (state: NetworkState) => void): (() => void) =>
  addEventListener((state) => listener(stateOf(state)));

/** Asks again at once. */
export const refreshNetworkState = async (): Promise<NetworkState> => stateOf(await refresh());
