import { AccessibilityInfo, Platform } from 'react-native';
import { create } from 'zustand';

const lessMotion = create<boolean>(() => false);
let isListening = false;

function listen() {
  if (isListening) return;
  isListening = true;
  const update = (isWanted: boolean) => lessMotion.setState(isWanted);
  AccessibilityInfo.addEventListener('reduceMotionChanged', update);
  void AccessibilityInfo.isReduceMotionEnabled().then(update);
}

/** Whether the user asked the system for less motion: what would slide or pulse then just changes. */
export function wantsLessMotion(): boolean {
  listen();
  return lessMotion.getState();
}

export function useLessMotion(): boolean {
  listen();
  return lessMotion();
}

/** Phones animate outside JavaScript; the browser can't. */
export const onNativeDriver = Platform.OS !== 'web';
