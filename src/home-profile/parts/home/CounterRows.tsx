import { useNavigation } from '@react-navigation/native';

import { useRoutineProductsStore } from '@/routine-core/store/routineProductsStore';
import { DailySummaryRow } from '@/daily-tracking/DailySummaryRow';

/** How often something was logged today, as far as that is known; a press logs more. */
export function CounterRows({ today }: { today: string }) {
  const { navigate } = useNavigation();
  const counters = useRoutineProductsStore(({ daily_statistics, statistics_date }) =>
    statistics_date === today ? daily_statistics : undefined,
  );
  const takePhoto = () =>
    navigate('RoutinesStack', { screen: 'TakeFacePhotoScreen', params: { region: 'full_front' } });
  return (
    <>
      <DailySummaryRow
        iKey="notes"
        count={counters?.notes}
        fn={() => navigate('HomeStack', { screen: 'NoteScreen' })}
      />
      <DailySummaryRow
        iKey="moods"
        count={counters?.moods}
        fn={() => navigate('HomeStack', { screen: 'MoodSelectScreen' })}
      />
      <DailySummaryRow
        iKey="skin_rating"
        count={counters?.skin_ratings}
        fn={() => navigate('HomeStack', { screen: 'SkinRatingSelectScreen' })}
      />
      <DailySummaryRow iKey="photos" count={counters?.photos} fn={takePhoto} />
    </>
  );
}
