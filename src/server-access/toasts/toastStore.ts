import { create } from 'zustand';

export interface Toast {
  title: string;
  description?: string;
  kind: 'success' | 'info' | 'danger';
  /** A colour value, or a token that follows the colour mode. */
  background: string;
  position: 'top' | 'bottom';
  /** Milliseconds; without it the toast stays until it is pressed. */
  duration?: number;
  /** A button beside the words. */
  action?: { label: string; onPress: () => void };
}

export interface ShownToast extends Toast {
  id: number;
}

const mostAtOnce = 3;

let lastId = 0;
const timers = new Map<number, ReturnType<typeof setTimeout>>();

export const toastStore = create<{ toasts: ShownToast[] }>(() => ({ toasts: [] }));

toastStore.subscribe(({ toasts }) => {
  for (const [id, timer] of timers) {
    if (toasts.some((shown) => shown.id === id)) continue;
    clearTimeout(timer);
    timers.delete(id);
  }
});

const sameWords = (one: Toast, other: Toast) =>
  one.title === other.title && one.description === other.description && one.position === other.position;

/** Shows a toast. One with the same message that is still on the screen is replaced, and its time starts again. */
export function showToast(toast: Toast): void {
  const id = ++lastId;
  const others = toastStore.getState().toasts.filter((shown) => !sameWords(shown, toast));
  toastStore.setState({ toasts: [...others, { ...toast, id }].slice(-mostAtOnce) });
  if (toast.duration === undefined) return;
  timers.set(
    id,
    setTimeout(() => hideToast(id), toast.duration),
  );
}

export function hideToast(id: number): void {
  toastStore.setState(({ toasts }) => ({ toasts: toasts.filter((shown) => shown.id !== id) }));
}
