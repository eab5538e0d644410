import { showToast, type Toast } from './toastStore';

type Position = Toast['position'];

const danger = { kind: 'danger', background: '#FF3610', duration: 7000 } as const;

export function showSuccess(message = 'Success', position: Position = 'bottom'): void {
  showToast({ title: message, kind: 'success', background: '#2BC28F', duration: 3000, position });
}

export function showInfo(message = 'Info'): void {
  showToast({
    title: message,
    kind: 'info',
    background: '$backgroundGeneralHeavy',
    duration: 4000,
    position: 'top',
  });
}

/** A text is shown as the message itself; anything else only as the reference of a general one. */
export function showActionError(
  error: unknown = '0',
  position: Position = 'bottom',
  action?: Toast['action'],
): void {
  const told = typeof error === 'string' && error !== '0';
  const general = `Your action couldn't be completed. Please, try again later, or contact us. Error reference:[${String(error)}]`;
  showToast({
    ...danger,
    title: told ? 'Error' : 'Something went wrong',
    description: told ? error : general,
    position,
    // Whoever reads slowly must find the way on.
    ...(action && { action, duration: undefined }),
  });
}

export function showTextError(text: unknown = '0'): void {
  showToast({ ...danger, title: 'Something went wrong', description: String(text), position: 'bottom' });
}

/** Stays until the user presses it. */
export function showPressableTextError(title = '0', text: unknown = ''): void {
  showToast({ ...danger, title, description: String(text), position: 'top', duration: undefined });
}

export function showServerError(reference: unknown = '0'): void {
  const description = `Most likely the issue is on our side. If the error persists, please, let us know. Error reference: (${String(reference)})`;
  showToast({ ...danger, title: 'Error', description, position: 'bottom' });
}
