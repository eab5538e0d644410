/** Computers and some browsers can't vibrate; they keep still. */
export function tapFeedback(): void {
  navigator.vibrate?.(30);
}
