/*
 * Starts vibrations through expo-haptics without making the caller wait; a failure is swallowed,
 * so it can't surface as an unhandled rejection.
 */
import { impactAsync, ImpactFeedbackStyle, notificationAsync, NotificationFeedbackType } from 'expo-haptics';

export function tapFeedback(): void {
  impactAsync(ImpactFeedbackStyle.Medium).catch(() => undefined);
}

export function lightFeedback(): void {
  impactAsync(ImpactFeedbackStyle.Light).catch(() => undefined);
}

export function successFeedback(): void {
  notificationAsync(NotificationFeedbackType.Success).catch(() => undefined);
}
