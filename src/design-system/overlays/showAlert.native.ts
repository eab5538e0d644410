import { Alert } from 'react-native';

import { t } from '@/language/t';

import type { AlertButton } from './alertStore';

export function showAlert(
  title: string,
  message?: string,
  buttons: AlertButton[] = [{ text: t('close') }],
): void {
  Alert.alert(title, message, buttons, { cancelable: buttons.some(({ style }) => style === 'cancel') });
}
