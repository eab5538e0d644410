import { randomBytes } from './randomBytes';

/** 128 random bits as hexadecimal digits. */
export const randomId = (): string =>
  [...randomBytes(16)].map((byte) => byte.toString(16).padStart(2, '0')).join('');
