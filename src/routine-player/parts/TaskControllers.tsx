import { StyleSheet } from 'react-native';

import { useTranslate } from '@/language/useTranslate';
import { Button } from '@/design-system/kit/Button';
import type { IconChoice } from '@/design-system/kit/useIconPath';
import { View } from '@/design-system/kit/View';

const filled = (name: 'success' | 'pause' | 'play') => ({ group: 'icons.filled', name }) as const;

interface TaskControllersProps {
  isPlaying: boolean;
  hasNextTask?: boolean;
  handleStart: () => void;
  handleStop: () => void;
  handleSkip: () => void;
  handleNext: () => void;
}

/** The player's buttons, large enough for wet fingers and for eyes an arm's length away. */
export function TaskControllers({ isPlaying, hasNextTask = true, ...handle }: TaskControllersProps) {
  const t = useTranslate();
  return (
    <View flex row center gap="lg">
      <SideButton label={t('routinePlayer.skip')} icon="close" onPress={handle.handleSkip} />
      <Button
        icon={filled(isPlaying ? 'pause' : 'play')}
        iconSize={70}
        aria-label={t(isPlaying ? 'controls.pause' : 'controls.play')}
        onPress={isPlaying ? handle.handleStop : handle.handleStart}
        style={styles.middle}
      />
      <SideButton
        label={t(hasNextTask ? 'routinePlayer.next' : 'routinePlayer.finish')}
        icon={hasNextTask ? 'forward' : filled('success')}
        onPress={handle.handleNext}
      />
    </View>
  );
}

const SideButton = (button: { label: string; icon: IconChoice; onPress: () => void }) => (
  <Button flex size="huge" bg="$backgroundNeutral" {...button} style={styles.side} />
);

const styles = StyleSheet.create({
  middle: { width: 96, height: 96, paddingHorizontal: 0 },
  side: { flexDirection: 'column', gap: 2, minHeight: 76, paddingHorizontal: 4 },
});
