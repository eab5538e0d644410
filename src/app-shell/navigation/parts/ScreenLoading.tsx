import { Spinner } from '@/design-system/components/Spinner';
import { View } from '@/design-system/kit/View';
import { useHasPassed } from '@/server-access/utilities/useHasPassed';

/** A screen's code usually arrives at once; a sign that it is awaited would only flicker before that. */
const patience = 200;

export function ScreenLoading() {
  const isLate = useHasPassed(patience);
  return (
    <View flex center bg="$backgroundDefault">
      {isLate && <Spinner size="large" />}
    </View>
  );
}
