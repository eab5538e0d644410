import type { ColorToken } from '../colors/colorTable';
import { Icon } from '../kit/Icon';
import type { IconName } from '../kit/useIconPath';
import type { colorGroups } from '../tokens/palette';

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
