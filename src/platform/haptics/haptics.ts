/** Computers and some browsers can't vibrate; they keep still. */
export function tapFeedback(): void {
  navigator.vibrate?.(30);
}

/** Barely felt: a control has reached its end. */
export function lightFeedback(): void {
  navigator.vibrate?.(10);
}

export function successFeedback(): void {
  navigator.vibrate?.([30, 60, 50]);
}
