import { memo, Suspense, useEffect, useState, type ReactNode } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet } from 'react-native';

import { useTranslate } from '@/language/useTranslate';
import { useScreenMetrics } from '@/platform/device/screen';

import { useColor } from '../colors/colorMode';
import { useGetBackgroundColor } from '../colors/useGetBackgroundColor';
import { Icon } from '../kit/Icon';
import { Text } from '../kit/Text';
import { View } from '../kit/View';
import { GradientStaticBackground } from '../backgrounds/GradientStaticBackground';
import { LoadingVelora } from './LoadingVelora';
import { lazyOrNothing } from './lazyOrNothing';
import { stepReached } from './loaderSteps';

/** Lazy, because the loader at the app's start shows the logo in place of the ring. */
const FillingRing = lazyOrNothing(async () => (await import('../progress/FillingRing')).FillingRing);

export type LoaderKey =
  | 'initialLoader'
  | 'ingredientAnalyzer'
  | 'bulkPhotoAnalyzer'
  | 'bulkShelfAnalyzer'
  | 'compatibilityCheck'
  | 'listEvaluation'
  | 'compareList'
  | 'skinProfile'
  | 'faceScanner'
  | 'faceScannerExisting'
  | 'brands';

interface LoaderScreenComponentProps {
  loading: boolean;
  mKey?: LoaderKey;
  /** Milliseconds that the work is expected to take; at the app's start, milliseconds between two steps. */
  duration?: number;
  /** Stands below the steps, such as a button to leave. */
  children?: ReactNode;
}

/** Covers the screen while something takes seconds, and ticks off its steps. The caller ends it. */
export const LoaderScreenComponent = memo(function LoaderScreenComponent({
  loading,
  mKey = 'ingredientAnalyzer',
  duration = 3000,
  children,
}: LoaderScreenComponentProps) {
  const ground = useGetBackgroundColor();
  const t = useTranslate();
  const { w, width_home } = useScreenMetrics();
  const texts = t<{ messages?: string[] }>(`loaders.${mKey}`, { returnObjects: true });
  const messages = texts?.messages ?? [];
  // The last step that is ticked off. It only ever rises, also by several at once when the ring fills quickly.
  const [reached, setReached] = useState(0);
  const reach = (step: number) => setReached((known) => Math.max(known, step));
  const isStart = mKey === 'initialLoader';

  useEffect(() => {
    if (!isStart) return;
    let step = 0;
    const timer = setInterval(() => {
      step += 1;
      setReached(step);
      if (step >= 4) clearInterval(timer);
    }, duration);
    return () => clearInterval(timer);
  }, [isStart, duration]);

  if (!loading) return null;
  return (
    <View fill center gap="lg" bg={ground} style={styles.above}>
      <GradientStaticBackground />
      <View
        gap="xl"
        paddingV="xl"
        br="br60"
        bg="$overlayCard"
        style={[styles.card, { width: w(85), minHeight: 1.4 * Math.min(width_home, 400) }]}
      >
        {isStart ? (
          <View center style={styles.picture}>
            <LoadingVelora addOverlay={false} useHollow />
          </View>
        ) : (
          <View center role="progressbar" aria-label={t('loading')} style={styles.picture}>
            <Suspense>
              <FillingRing duration={duration} onFill={(fill) => reach(stepReached(fill, messages.length))} />
            </Suspense>
          </View>
        )}
        <ScrollView contentContainerStyle={styles.steps}>
          {messages.map((message, step) => (
            <Step key={message} message={message} isDone={step <= reached} />
          ))}
        </ScrollView>
      </View>
      {children}
    </View>
  );
});

function Step({ message, isDone }: { message: string; isDone: boolean }) {
  const t = useTranslate();
  const color = useColor();
  return (
    <View row centerV gap="md" paddingH="pagePad" br="br40">
      <View center style={styles.mark}>
        {isDone ? (
          <Icon name="success_circle" size={18} color="$iconPrimary" aria-label={t('done')} />
        ) : (
          <ActivityIndicator aria-hidden size="small" color={color('$iconPrimary')} />
        )}
      </View>
      <Text flex type={isDone ? 'text70R' : 'text70L'} color={isDone ? '$textPrimary' : '$textNeutral'}>
        {message}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  above: { zIndex: 1000 },
  card: { paddingTop: 32, maxHeight: '90%', flexShrink: 1 },
  picture: { height: 220 },
  steps: { gap: 12, marginTop: 24, paddingBottom: 12 },
  mark: { width: 25 },
});
