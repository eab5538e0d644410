import { randomBytes, scrypt, timingSafeEqual } from 'node:crypto';
import { promisify } from 'node:util';

import { oneAtATime } from '../../frame/oneAtATime';

/** Two of the four threads in Node.js's pool derive keys; the others stay free to read files. */
const lines = [oneAtATime(), oneAtATime()];
let derived = 0;

const deriveKey = promisify<string, Buffer, number, Buffer>(scrypt);

function derive(password: string, salt: Buffer, length: number): Promise<Buffer> {
  derived += 1;
  return lines[derived % lines.length]!(() => deriveKey(password, salt, length));
}

/** The salt and the derived key as one text. */
export async function hashPassword(password: string): Promise<string> {
  const salt = randomBytes(16);
  const key = await derive(password, salt, 32);
  return `${salt.toString('base64url')}.${key.toString('base64url')}`;
}

export async function isPassword(password: string, hash: string): Promise<boolean> {
  const [salt = '', key = ''] = hash.split('.');
  const expected = Buffer.from(key, 'base64url');
  return timingSafeEqual(await derive(password, Buffer.from(salt, 'base64url'), expected.length), expected);
}
