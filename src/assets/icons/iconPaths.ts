import { loadOnce } from '@/platform/loading/loadOnce';

import type { filledIcons } from './filledIcons';
import { firstIcons } from './firstIcons';
import type { laterIcons } from './laterIcons';

export interface IconGroups {
  icons: keyof typeof firstIcons | keyof typeof laterIcons;
  'icons.filled': keyof typeof filledIcons;
}

/** Every icon is drawn on a square of 256. */
const paths: { [Group in keyof IconGroups]: Partial<Record<IconGroups[Group], string>> } = {
  icons: firstIcons,
  'icons.filled': {},
};

const listeners = new Set<() => void>();

/** Brings in the icons that the first screens don't show; once a run. */
export const loadIcons = loadOnce(async () => {
  const [{ laterIcons }, { filledIcons }] = await Promise.all([
    import('./laterIcons'),
    import('./filledIcons'),
  ]);
  paths.icons = { ...firstIcons, ...laterIcons };
  paths['icons.filled'] = filledIcons;
  listeners.forEach((listener) => listener());
});

export function subscribeToIcons(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

export function iconPath<Group extends keyof IconGroups>(
  group: Group,
  name: IconGroups[Group],
): string | undefined {
  return paths[group][name];
}
