import { useContentLanguage } from '@/account/userHooks';
import { useTranslate } from '@/language/useTranslate';
import { Text } from '@/design-system/kit/Text';

import { lifeEventName, lifeEvents } from '../lifeEvents';
import { words } from '../programWords';
import type { CalibrationResults } from '../trackerHistories';
import { EvaluationRow, Missing, Wrapper } from './EvaluationSection';

interface EventEvaluationProps {
  events: CalibrationResults['lifestyle_events'];
  evalText?: string;
}

/** The life events during the weeks of a summary, the most frequent first. */
export function EventEvaluation({ events, evalText }: EventEvaluationProps) {
  const t = useTranslate();
  const language = useContentLanguage();
  const nameOf = (name: string) => {
    const event = lifeEvents.find(({ en }) => en === name);
    return event ? lifeEventName(event, language) : name;
  };
  const counts = Object.entries(events?.eventCounts ?? {}).sort(([, one], [, other]) => other - one);
  return (
    <Wrapper title={t(words.calibration.events)} text={evalText}>
      {events && Object.keys(events).length > 0 ? (
        <>
          <Text type="text70M">{t(words.calibration.logged, { count: events.totalEvents ?? 0 })}</Text>
          {counts.map(([event, count]) => (
            <EvaluationRow key={event} icon="calendar" label={nameOf(event)} value={String(count)} />
          ))}
        </>
      ) : (
        <Missing>{t(words.calibration.noEvents)}</Missing>
      )}
    </Wrapper>
  );
}
