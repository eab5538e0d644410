import { Icon } from '@/design-system/kit/Icon';

export const DoneMark = ({ isDone, size = 24 }: { isDone: boolean; size?: number }) => (
  <Icon
    group="icons.filled"
    name={isDone ? 'success' : 'close'}
    size={size}
    color={isDone ? '$iconSuccess' : '$iconDanger'}
  />
);
