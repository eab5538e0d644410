import { randomBytes } from './randomBytes';

/** 32 hexadecimal digits that nobody can guess. */
export const randomId = (): string =>
  [...randomBytes(16)].map((byte) => byte.toString(16).padStart(2, '0')).join('');
