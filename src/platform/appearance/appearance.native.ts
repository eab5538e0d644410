import { Appearance } from 'react-native';

/** The system's own controls (keyboard, dialogs, pickers) follow the app's mode. */
export function setAppearance(mode: 'light' | 'dark' | 'system', _background: string): void {
  Appearance.setColorScheme(mode === 'system' ? 'unspecified' : mode);
}
