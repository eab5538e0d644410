import { useTranslate } from '@/language/useTranslate';
import { Icon } from '@/design-system/kit/Icon';

import { words } from '../words';

export function DoneMark({ isDone, size = 24 }: { isDone: boolean; size?: number }) {
  const t = useTranslate();
  return (
    <Icon
      group="icons.filled"
      name={isDone ? 'success' : 'close'}
      size={size}
      color={isDone ? '$iconSuccess' : '$iconDanger'}
      aria-label={t(isDone ? words.used : words.skipped)}
    />
  );
}
