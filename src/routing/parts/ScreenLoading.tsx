import { Spinner } from '@/design-system/loading/Spinner';
import { useHasPassed } from '@/platform/clock/useHasPassed';

import { ScreenGround } from './ScreenGround';

/** A screen's code usually arrives at once; a sign that it is awaited would only flicker before that. */
const patience = 200;

export function ScreenLoading() {
  const isLate = useHasPassed(patience);
  return <ScreenGround>{isLate && <Spinner size="large" />}</ScreenGround>;
}
