import { addEventListener, configure, refresh, type NetInfoState } from '@react-native-community/netinfo';
import { useSyncExternalStore } from 'react';

export interface NetworkState {
  /** Whether the device is connected to a network; null while that isn't known. */
  isConnected: boolean | null;
  /** Whether the address of `checkReachability` answers; null before the first answer. */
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

type Listener = (state: NetworkState) => void;

const listeners = new Set<Listener>();
let latest: NetworkState = { isConnected: null, isReachable: null };
let isWatching = false;

/**
 * A single failed check is retried before the state changes: packets get lost, and a check times out when the device
 * sleeps.
 */
let isAskingAgain = false;

function update({ isConnected, isInternetReachable }: NetInfoState): NetworkState {
  // Null while a check is running: the last result still holds.
  const isReachable = isInternetReachable ?? latest.isReachable;
  if (isConnected && latest.isReachable && !isReachable && !isAskingAgain) {
    isAskingAgain = true;
    refresh().catch(() => undefined);
    return latest;
  }
  if (typeof isInternetReachable === 'boolean') isAskingAgain = false;
  if (isConnected !== latest.isConnected || isReachable !== latest.isReachable) {
    latest = { isConnected, isReachable };
    listeners.forEach((listener) => listener(latest));
  }
  return latest;
}

/** To be called before anybody asks for the network's state: what was asked earlier is forgotten. */
export function checkReachability(check: ReachabilityCheck): void {
  configure({
    reachabilityUrl: check.url,
    reachabilityMethod: check.method,
    reachabilityTest: async ({ status }) => check.reached(status),
    reachabilityLongTimeout: check.every,
    reachabilityShortTimeout: check.whileUnreachable,
    reachabilityRequestTimeout: 10_000,
    useNativeReachability: false,
  });
}

/** Calls back at every change of the network's state. */
export function onNetworkChange(listener: Listener): () => void {
  listeners.add(listener);
  if (!isWatching) addEventListener(update);
  isWatching = true;
  return () => void listeners.delete(listener);
}

/** Whether the network can be used; it counts as usable while that isn't known. */
export const hasNetwork = ({ isConnected, isReachable }: NetworkState): boolean =>
  isConnected !== false && isReachable !== false;

/** Calls back whenever there is reason to try again what failed. */
export const onNetworkBack = (listener: () => void): (() => void) =>
  onNetworkChange((state) => {
    if (hasNetwork(state)) listener();
  });

/** Shared by all components, so that one that mounts later starts with the known state. */
export const networkState = (): NetworkState => latest;

export const useNetworkState = (): NetworkState => useSyncExternalStore(onNetworkChange, () => latest);

/** Checks the network again at once. */
export const refreshNetworkState = async (): Promise<NetworkState> => update(await refresh());
