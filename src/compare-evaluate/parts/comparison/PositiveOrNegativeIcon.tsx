import { useTranslate } from '@/language/useTranslate';
import { Icon } from '@/design-system/kit/Icon';

import type { Verdict } from '../../comparisonSections';

const marks = {
  good: { name: 'success', color: '$iconSuccess' },
  bad: { name: 'close', color: '$iconDangerLight' },
  alert: { name: 'alert_info', color: '$iconDangerLight' },
  none: { name: 'close', color: '$iconDisabled' },
} as const;

/** The mark for a property that a product has or lacks; grey when lacking it is no fault. */
export function PositiveOrNegativeIcon({ verdict }: { verdict: Verdict }) {
  const t = useTranslate();
  const has = verdict === 'good' || verdict === 'alert';
  return <Icon group="icons.filled" size={18} {...marks[verdict]} aria-label={t(has ? 'yes' : 'no')} />;
}
