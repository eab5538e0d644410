import { impactAsync, ImpactFeedbackStyle } from 'expo-haptics';

export function tapFeedback(): void {
  impactAsync(ImpactFeedbackStyle.Medium).catch(() => undefined);
}
