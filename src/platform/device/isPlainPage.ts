import { Platform } from 'react-native';

/** Not a secure context: without https, browsers refuse camera and location without asking, except on localhost. */
export const isPlainPage = (): boolean => Platform.OS === 'web' && window.isSecureContext === false;
