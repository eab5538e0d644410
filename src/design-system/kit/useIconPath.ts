import { useEffect } from 'react';

import { iconPaths, loadIcons, loadPropertyIcons, type IconGroups } from '@/assets/icons/iconPaths';
import { inBackground } from '@/platform/crash-reports/inBackground';

export type IconName = IconGroups['icons'];
export type FilledIconName = IconGroups['icons.filled'];

export type PropertyIconName = IconGroups['icons.properties'];

export type IconAsset =
  | { name: IconName; group?: 'icons' }
  | { name: FilledIconName; group: 'icons.filled' }
  | { name: PropertyIconName; group: 'icons.properties' };

/** The icon of a control; a name alone means an icon of the group "icons". */
export type IconChoice = IconName | IconAsset;
export const assetOf = (icon: IconChoice): IconAsset => (typeof icon === 'string' ? { name: icon } : icon);

/** The icon's outline; nothing until its group is loaded, which its first use starts. */
export function useIconPath({ name, group = 'icons' }: IconAsset): string | undefined {
  const path = iconPaths((paths) => (paths[group] as Record<string, string>)[name]);
  const isMissing = path === undefined;
  useEffect(() => {
    if (!isMissing) return;
    const load = group === 'icons.properties' ? loadPropertyIcons : loadIcons;
    inBackground(load(), 'UI assets load error');
  }, [isMissing, group]);
  return path;
}
