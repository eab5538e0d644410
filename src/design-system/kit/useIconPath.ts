import { useEffect } from 'react';

import { iconPaths, loadIcons, type IconGroups } from '@/assets/icons/iconPaths';

export type IconName = IconGroups['icons'];
export type FilledIconName = IconGroups['icons.filled'];

export type IconAsset = { name: IconName; group?: 'icons' } | { name: FilledIconName; group: 'icons.filled' };

/** A control takes the name alone for an icon of the usual group. */
export type IconChoice = IconName | IconAsset;
export const assetOf = (icon: IconChoice): IconAsset => (typeof icon === 'string' ? { name: icon } : icon);

/** The icon's outline; nothing until its group is loaded, which its first use starts. */
export function useIconPath({ name, group = 'icons' }: IconAsset): string | undefined {
  const path = iconPaths((paths) => paths[group][name as FilledIconName]);
  const isMissing = path === undefined;
  useEffect(() => {
    if (isMissing) loadIcons().catch((error: unknown) => console.warn('UI assets load error:', error));
  }, [isMissing]);
  return path;
}
