import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { useColor } from '../colors/colorMode';
import { useGetBackgroundColor } from '../colors/useGetBackgroundColor';
import { View } from '../kit/View';

/** A wizard's buttons, between a step's scrolling content and the `WizardSteps`; the content fades out above them. */
export function WizardActions({ children }: { children: ReactNode }) {
  const color = useColor();
  const ground = useGetBackgroundColor();
  return (
    <View gap="md" paddingH="pagePad" paddingT="md">
      <LinearGradient colors={[color(ground, 0), color(ground, 1)]} style={styles.fade} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  fade: { position: 'absolute', left: 0, right: 0, top: -24, height: 24, pointerEvents: 'none' },
});
