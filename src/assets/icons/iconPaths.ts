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
let loading: Promise<void> | undefined;

/** Brings in the icons that the first screens don't show; once a run. */
export function loadIcons(): Promise<void> {
  loading ??= Promise.all([import('./laterIcons'), import('./filledIcons')]).then(
    ([{ laterIcons }, { filledIcons }]) => {
      paths.icons = { ...firstIcons, ...laterIcons };
      paths['icons.filled'] = filledIcons;
      listeners.forEach((listener) => listener());
    },
    (error: unknown) => {
      loading = undefined;
      throw error;
    },
  );
  return loading;
}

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
