import { Platform } from 'react-native';

/** Without https, browsers keep camera and place to themselves and ask nobody; the page's own computer is exempt. */
export const isPlainPage = (): boolean => Platform.OS === 'web' && window.isSecureContext === false;
