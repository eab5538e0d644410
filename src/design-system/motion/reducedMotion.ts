import { useSyncExternalStore } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';

let wantsLess = false;
let isListening = false;
const listeners = new Set<() => void>();

function update(next: boolean) {
  if (next === wantsLess) return;
  wantsLess = next;
  listeners.forEach((listener) => listener());
}

function listen() {
  if (isListening) return;
  isListening = true;
  AccessibilityInfo.addEventListener('reduceMotionChanged', update);
  void AccessibilityInfo.isReduceMotionEnabled().then(update);
}

/** Whether the user asked the system for less motion: what would slide or pulse then just changes. */
export function wantsLessMotion(): boolean {
  listen();
  return wantsLess;
}

export function useLessMotion(): boolean {
  return useSyncExternalStore((listener) => {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  }, wantsLessMotion);
}

/** Phones animate outside JavaScript; the browser can't. */
export const onNativeDriver = Platform.OS !== 'web';
