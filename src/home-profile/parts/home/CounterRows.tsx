import { useNavigation } from '@react-navigation/native';

import { useRoutineProductsStore } from '@/routine-core/routineProductsStore';
import { DailySummaryRow } from '@/daily-tracking/DailySummaryRow';

/** How often something was logged today; a press logs more. */
export function CounterRows() {
  const { navigate } = useNavigation();
  const { notes, moods, skin_ratings, photos } = useRoutineProductsStore(
    ({ daily_statistics }) => daily_statistics,
  );
  const takePhoto = () =>
    navigate('RoutinesStack', { screen: 'TakeFacePhotoScreen', params: { region: 'full_front' } });
  return (
    <>
      <DailySummaryRow
        iKey="notes"
        count={notes}
        fn={() => navigate('HomeStack', { screen: 'NoteScreen' })}
      />
      <DailySummaryRow
        iKey="moods"
        count={moods}
        fn={() => navigate('HomeStack', { screen: 'MoodSelectScreen' })}
      />
      <DailySummaryRow
        iKey="skin_rating"
        count={skin_ratings}
        fn={() => navigate('HomeStack', { screen: 'SkinRatingSelectScreen' })}
      />
      <DailySummaryRow iKey="photos" count={photos} fn={takePhoto} />
    </>
  );
}
