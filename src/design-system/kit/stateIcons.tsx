import type { ColorToken } from '../colors/colorTable';
import type { colorGroups } from '../colors/palette';
import { Icon } from './Icon';
import type { IconName } from './useIconPath';

type ColorFamily = Exclude<(typeof colorGroups)[number], 'indigo'> | 'blueGray' | 'white';

const stateIcon =
  (name: IconName, family: ColorFamily) =>
  ({ color = family }: { color?: ColorFamily }) => (
    <Icon name={name} color={color === 'white' ? 'white' : (`${color}40` satisfies ColorToken)} />
  );

export const CheckIcon = stateIcon('success', 'green');
export const CloseIcon = stateIcon('close', 'rose');
export const OpenIcon = stateIcon('chev_down', 'blueGray');
export const OpenedIcon = stateIcon('chev_up', 'blueGray');
