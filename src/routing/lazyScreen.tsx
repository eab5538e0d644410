import { NavigationContext } from '@react-navigation/native';
import {
  type ComponentType,
  type FunctionComponent,
  use,
  useCallback,
  useEffect,
  useLayoutEffect,
  useState,
} from 'react';

import { onNetworkBack } from '@/platform/network/network';
import { reloadPage } from '@/platform/web-pages/reloadPage';
import { recordErrorLog } from '@/server-access/reporting/crashLog';

import { ScreenBoundary } from './parts/ScreenBoundary';
import { ScreenFailure } from './parts/ScreenFailure';
import { ScreenLoading } from './parts/ScreenLoading';

type LazyScreen<Props> = FunctionComponent<Props> & {
  /** Fetches the code ahead, so that the screen stands in the first frame after the press that opens it. */
  preload(): Promise<void>;
};

/**
 * A lazily loaded screen. Not React's `lazy`, because Suspense delays content that has already arrived by up to 0.3
 * s.
 */
export function lazyScreen<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
): LazyScreen<Props> {
  let ready: ComponentType<Props> | undefined;
  const arrive = async () => void (ready = await load());

  function Fetched(props: Props) {
    const [Shown, show] = useState(() => ready);
    const [attempt, setAttempt] = useState(1);
    const [failed, setFailed] = useState(0);
    const tryAgain = useCallback(() => setAttempt((last) => last + 1), []);
    useLayoutEffect(() => {
      if (Shown) return;
      arrive().then(
        () => show(() => ready),
        (error: Error) => {
          recordErrorLog(error);
          setFailed(attempt);
        },
      );
    }, [Shown, attempt]);
    const hasFailed = failed === attempt;
    useNextChance(hasFailed, tryAgain);
    const retry = async () => {
      if (!(await reloadPage())) tryAgain();
    };
    if (hasFailed) return <ScreenFailure onRetry={() => void retry()} />;
    return Shown ? <Shown {...props} /> : <ScreenLoading />;
  }

  const LazyScreen = (props: Props) => (
    <ScreenBoundary>
      <Fetched {...props} />
    </ScreenBoundary>
  );
  // A failed preload is no error: the screen loads its code when it is opened.
  const preload = () => arrive().catch(() => undefined);
  return Object.assign(LazyScreen, { preload });
}

/**
 * A tab's code may fail to load before anybody has opened the tab: it is loaded again when the tab is opened, or when
 * the network is back.
 */
function useNextChance(hasFailed: boolean, tryAgain: () => void) {
  const navigation = use(NavigationContext);
  useEffect(() => {
    if (!hasFailed) return undefined;
    const stops = [onNetworkBack(tryAgain), navigation?.addListener('focus', tryAgain)];
    return () => stops.forEach((stop) => stop?.());
  }, [hasFailed, navigation, tryAgain]);
}
