import type { NativeStackScreenProps } from '@react-navigation/native-stack';

import { useToday } from '@/platform/clock/useToday';

import { DayQuestion } from '../parts/DayQuestion';
import { MoodChoice } from '../parts/MoodChoice';
import type { TrackingRoutes } from '../routes';

type MoodSelectScreenProps = NativeStackScreenProps<TrackingRoutes['HomeStack'], 'MoodSelectScreen'>;

export const MoodSelectScreen = ({ navigation }: MoodSelectScreenProps) => (
  <DayQuestion title="routines.moodRating.title">
    <MoodChoice large today={useToday()} onSaved={navigation.goBack} />
  </DayQuestion>
);
