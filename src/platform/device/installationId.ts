import { createMMKV } from 'react-native-mmkv';

/** Apart from the app's own store, which logout empties. */
const installation = createMMKV({ id: 'velora.installation' });

/** A random id of this installation; it says nothing about the device or its user. */
export function installationId(): string {
  const known = installation.getString('id');
  if (known) return known;
  const bytes = crypto.getRandomValues(new Uint8Array(16));
  const made = [...bytes].map((byte) => byte.toString(16).padStart(2, '0')).join('');
  installation.set('id', made);
  return made;
}
