import { useEffect, useState } from 'react';

import { Spinner } from '@/design-system/components/Spinner';
import { View } from '@/design-system/kit/View';

/** A screen's code usually arrives at once; a sign that it is awaited would only flicker before that. */
const patience = 200;

export function ScreenLoading() {
  const [isLate, setLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setLate(true), patience);
    return () => clearTimeout(timer);
  }, []);
  return (
    <View flex center bg="$backgroundDefault">
      {isLate && <Spinner size="large" />}
    </View>
  );
}
