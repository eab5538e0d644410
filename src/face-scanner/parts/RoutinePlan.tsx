import { useMemo, useState } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { useUserGroup } from '@/account/userHooks';
import { ResultSection } from '@/design-system/page/ResultSection';
import { View } from '@/design-system/kit/View';

import { goalWeeks } from '../goalWeeks';
import type { ShownProfile } from '../shownProfile';
import { AllWeeksModal } from './AllWeeksModal';
import { TimelineWeekCard } from './TimelineWeekCard';

type RoutinePlanProps = Pick<ShownProfile, 'primaryGoalKeys' | 'supportingGoalKeys'>;

/** Leads from the skin profile to a routine, with the results to expect from it week by week. */
export function RoutinePlan({ primaryGoalKeys, supportingGoalKeys }: RoutinePlanProps) {
  const t = useTranslate();
  const bridge = `faceScanner.results.routineBridge.${useUserGroup()}`;
  const [isOpen, setOpen] = useState(false);
  const weeks = useMemo(
    () => goalWeeks([...primaryGoalKeys, ...supportingGoalKeys]),
    [primaryGoalKeys, supportingGoalKeys],
  );
  const [first, next] = weeks;
  if (!first) return null;
  return (
    <ResultSection emoji={t(`${bridge}.emoji`)} title={`${bridge}.title`} subtitle={`${bridge}.subtitle`}>
      <View marginH="pagePad">
        <TimelineWeekCard item={first} next={next} showModal={() => setOpen(true)} />
      </View>
      <AllWeeksModal visible={isOpen} onClose={() => setOpen(false)} timelineData={weeks} />
    </ResultSection>
  );
}
