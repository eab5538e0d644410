import { Loaded } from '@/design-system/loading/Loaded';
import { TextLineSkeleton } from '@/design-system/skeletons/blocks';

import { useGetSkinRatingLogToday } from '../logQueries';
import { useDeleteSkinRatingLog } from '../logWrites';
import { EmojiRatingToday } from './EmojiRatingToday';
import { RefusedLogs } from './RefusedLogs';
import { SkinRatingChoice } from './SkinRatingChoice';
import { TodayCardTransparent } from './TodayCardTransparent';
import type { TodaySectionProps } from './todaySections';

export function SkinRatingTracker({ today, goToSinglePage }: TodaySectionProps) {
  const logs = useGetSkinRatingLogToday(today);
  const { mutate: deleteLog } = useDeleteSkinRatingLog(today);
  return (
    <TodayCardTransparent
      title="routines.skinRating.title"
      onPressSeeAll={() => goToSinglePage('skinRating')}
    >
      <Loaded query={logs} skeleton={<TextLineSkeleton />} empty={null}>
        {(data) => <EmojiRatingToday data={data} query={logs} type="skinRating" deleteLog={deleteLog} />}
      </Loaded>
      <RefusedLogs kind="skin_ratings" />
      <SkinRatingChoice today={today} />
    </TodayCardTransparent>
  );
}
