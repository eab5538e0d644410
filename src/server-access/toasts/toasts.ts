import { t } from '@/language/t';

import { showToast, type Toast } from './toastStore';

type Position = Toast['position'];

const danger = { kind: 'danger', background: '#FF3610', duration: 7000 } as const;

export function showSuccess(message = t('controls.messages.success'), position: Position = 'bottom'): void {
  showToast({ title: message, kind: 'success', background: '#2BC28F', duration: 3000, position });
}

export function showInfo(message = t('controls.messages.info')): void {
  showToast({
    title: message,
    kind: 'info',
    background: '$backgroundGeneralHeavy',
    duration: 4000,
    position: 'top',
  });
}

/** An error toast. A text is its message; anything else is only named as the reference in a general message. */
export function showActionError(
  error: unknown = '0',
  position: Position = 'bottom',
  action?: Toast['action'],
): void {
  const told = typeof error === 'string' && error !== '0';
  showToast({
    ...danger,
    title: t(told ? 'controls.messages.error' : 'controls.messages.wentWrong'),
    description: told ? error : t('controls.messages.notCompleted', { reference: String(error) }),
    position,
    // A toast with a button stays until it is pressed.
    ...(action && { action, duration: undefined }),
  });
}

export function showTextError(text: unknown = '0'): void {
  showToast({
    ...danger,
    title: t('controls.messages.wentWrong'),
    description: String(text),
    position: 'bottom',
  });
}

/** An error toast that stays until the user presses it. */
export function showPressableTextError(title = '0', text: unknown = ''): void {
  showToast({ ...danger, title, description: String(text), position: 'top', duration: undefined });
}

export function showServerError(reference: unknown = '0'): void {
  const description = t('controls.messages.onOurSide', { reference: String(reference) });
  showToast({ ...danger, title: t('controls.messages.error'), description, position: 'bottom' });
}
