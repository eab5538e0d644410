import { create } from 'zustand';

import { loadOnce } from '@/platform/loading/loadOnce';

import type { filledIcons } from './filledIcons';
import { firstIcons } from './firstIcons';
import type { laterIcons } from './laterIcons';
import type { propertyIcons } from './propertyIcons';

export interface IconGroups {
  icons: keyof typeof firstIcons | keyof typeof laterIcons;
  'icons.filled': keyof typeof filledIcons;
  'icons.properties': keyof typeof propertyIcons;
}

type IconPaths = { [Group in keyof IconGroups]: Partial<Record<IconGroups[Group], string>> };

/** The icons that are loaded by now, as outlines on a square of 256 points. */
export const iconPaths = create<IconPaths>(() => ({
  icons: firstIcons,
  'icons.filled': {},
  'icons.properties': {},
}));

/** Brings in the icons that the first screens don't show; once a run. */
export const loadIcons = loadOnce(async () => {
  const [{ laterIcons }, { filledIcons }] = await Promise.all([
    import('./laterIcons'),
    import('./filledIcons'),
  ]);
  iconPaths.setState({ icons: { ...firstIcons, ...laterIcons }, 'icons.filled': filledIcons });
});

/** Brings in the icons beside the properties of an ingredient; once a run. */
export const loadPropertyIcons = loadOnce(async () => {
  const { propertyIcons } = await import('./propertyIcons');
  iconPaths.setState({ 'icons.properties': propertyIcons });
});
