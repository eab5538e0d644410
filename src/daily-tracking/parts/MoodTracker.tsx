import { useTranslate } from '@/language/useTranslate';
import { Loaded } from '@/design-system/loading/Loaded';
import { Card } from '@/design-system/kit/Card';
import { Collapsible } from '@/design-system/kit/Collapsible';
import { Text } from '@/design-system/kit/Text';
import { sentenceCase } from '@/language/texts';

import { scaleEntryOf } from '../dayScales';
import { useGetMoodLogToday } from '../logQueries';
import { useDeleteMoodLog } from '../logWrites';
import { EmojiRatingToday } from './EmojiRatingToday';
import { MoodChoice } from './MoodChoice';
import { RefusedLogs } from './RefusedLogs';
import { TodayCardTransparent } from './TodayCardTransparent';
import type { TodaySectionProps } from './todaySections';

/** What the skin may like in a mood, for those who want to know. */
function MoodAdvice({ mood }: { mood: string }) {
  const t = useTranslate();
  const entry = scaleEntryOf('moodRating', mood);
  if (!entry?.advice) return null;
  return (
    <Card paddingV="xs">
      <Collapsible header={sentenceCase(t('routines.moodRating.title_q', { mood: t(entry.label) }))}>
        <Text type="text80R" center paddingB="lg">
          {t(entry.advice)}
        </Text>
      </Collapsible>
    </Card>
  );
}

export function MoodTracker({ today, goToSinglePage }: TodaySectionProps) {
  const logs = useGetMoodLogToday(today);
  const { mutate: deleteLog } = useDeleteMoodLog(today);
  const latest = logs.data?.[0];
  return (
    <TodayCardTransparent title="routines.moodRating.title" onPressSeeAll={() => goToSinglePage('mood')}>
      <Loaded query={logs} skeleton={null} empty={null}>
        {(data) => <EmojiRatingToday data={data} query={logs} type="moodRating" deleteLog={deleteLog} />}
      </Loaded>
      <RefusedLogs kind="moods" />
      <MoodChoice today={today} />
      {latest && <MoodAdvice mood={latest.rating} />}
    </TodayCardTransparent>
  );
}
