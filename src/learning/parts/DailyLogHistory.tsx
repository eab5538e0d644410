import { useTranslate } from '@/language/useTranslate';
import { Text } from '@/design-system/kit/Text';

import { useJourneyLogs } from '../journeyLogs';
import { words } from '../programWords';
import { evaluationsOf } from '../trackerHistories';
import { DayCard, History, HistoryRows } from './History';

/** The history of the user's skin ratings, day by day. */
export function DailyLogHistory() {
  const t = useTranslate();
  return <History title={t(words.history.daily)}>{() => <SkinDays />}</History>;
}

function SkinDays() {
  const t = useTranslate();
  return (
    <HistoryRows
      query={useJourneyLogs('daily_logs')}
      empty={t(words.history.noDaily)}
      renderRow={({ log_date, evaluation_log }) => (
        <DayCard date={log_date}>
          {evaluationsOf(evaluation_log).map(([dimension, value]) => (
            <Text key={dimension} type="text70R" color="$textNeutralHeavy">
              {t(`programs.tracker.dimensions.${dimension}`, {
                defaultValue: dimension.replaceAll('_', ' '),
              })}
              :{' '}
              <Text type="text70M" color={value ? '$textDefault' : '$textNeutral'}>
                {value ?? t(words.history.noValue)}
              </Text>
            </Text>
          ))}
        </DayCard>
      )}
    />
  );
}
