import { useTranslate } from '@/language/useTranslate';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import type { RoutineLog } from '@/server-access/endpoints/dailyLogs';

import { useRoutineHistory } from '../journeyLogs';
import { words } from '../programWords';
import { routineOf, type UsedProduct } from '../trackerHistories';
import { DayCard, History, HistoryRows } from './History';

/** The history of products used on each day. */
export function KelvraRoutineHistory() {
  const t = useTranslate();
  return <History title={t(words.history.routine)}>{() => <RoutineDays />}</History>;
}

const drawDay = (log: RoutineLog) => <RoutineDay log={log} />;

function RoutineDays() {
  const t = useTranslate();
  return <HistoryRows query={useRoutineHistory()} empty={t(words.history.noRoutine)} renderRow={drawDay} />;
}

function RoutineDay({ log }: { log: RoutineLog }) {
  const t = useTranslate();
  const { am, pm } = routineOf(log);
  return (
    <DayCard date={log.log_date}>
      <Half title={t(words.history.morning)} none={t(words.history.noMorning)} products={am} />
      <Half title={t(words.history.evening)} none={t(words.history.noEvening)} products={pm} />
    </DayCard>
  );
}

interface HalfProps {
  title: string;
  none: string;
  products: readonly UsedProduct[];
}

function Half({ title, none, products }: HalfProps) {
  const t = useTranslate();
  return (
    <View gap="sm">
      <Text type="text80M" color="$textNeutralHeavy" heading={3}>
        {title}
      </Text>
      {products.map(({ id, name, isUsed }) => (
        <View key={id} row centerV gap="md">
          <View br="br100" style={{ width: 8, height: 8, backgroundColor: isUsed ? '#4CAF50' : '#F44336' }} />
          <Text flex type="text80R">
            {name}
          </Text>
          <Text type="text80R" aria-label={t(isUsed ? words.history.used : words.history.notUsed)}>
            {isUsed ? '✅' : '❌'}
          </Text>
        </View>
      ))}
      {products.length === 0 && (
        <Text type="text80R" color="$textNeutral">
          {none}
        </Text>
      )}
    </View>
  );
}
