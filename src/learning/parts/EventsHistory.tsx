import { useContentLanguage } from '@/account/userHooks';
import { useTranslate } from '@/language/useTranslate';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';

import { useJourneyLogs } from '../journeyLogs';
import { lifeEventName, lifeEvents } from '../lifeEvents';
import { words } from '../programWords';
import { DayCard, History, HistoryRows } from './History';

/** The history of life events that may have changed the user's skin. */
export function EventsHistory() {
  const t = useTranslate();
  return <History title={t(words.history.events)}>{() => <EventDays />}</History>;
}

function EventDays() {
  const t = useTranslate();
  return (
    <HistoryRows
      query={useJourneyLogs('log_journey_events')}
      empty={t(words.history.noEvents)}
      renderRow={({ log_date, events_log: events }) => (
        <DayCard date={log_date}>
          {(Array.isArray(events) ? events : []).map((id: unknown, place) => (
            <Event key={place} id={Number(id)} />
          ))}
        </DayCard>
      )}
    />
  );
}

function Event({ id }: { id: number }) {
  const language = useContentLanguage();
  const event = lifeEvents.find((known) => known.id === id);
  if (!event) return null;
  return (
    <View row centerV gap="lg">
      <Text style={{ fontSize: 20, lineHeight: 26, width: 26 }}>{event.emoji}</Text>
      <Text flex type="text70R">
        {lifeEventName(event, language)}
      </Text>
    </View>
  );
}
