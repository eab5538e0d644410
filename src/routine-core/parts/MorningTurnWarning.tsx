import { SemanticBox } from '@/design-system/kit/SemanticBox';
import { useTranslate } from '@/language/useTranslate';
import type { ProductSchedule } from '@/server-access/endpoints/routines';

import { isForEveningsOnly } from '../schedule/smartSchedule';
import type { ProductFacts } from '../schedule/strongDays';
import { words } from '../words';

interface MorningTurnWarningProps {
  /** The schedule of the main product, which counts for its partner as well. */
  schedule?: Pick<ProductSchedule, 'am'>;
  partner?: (ProductFacts & { name?: string | null }) | null;
}

/** Warns that a retinoid, which is for the evening, takes turns with a product for the morning. */
export function MorningTurnWarning({ schedule, partner }: MorningTurnWarningProps) {
  const t = useTranslate();
  if (!schedule?.am || !partner || !isForEveningsOnly(partner)) return null;
  return <SemanticBox type="warning" mx={0} message={t(words.notForMornings, { name: partner.name })} />;
}
