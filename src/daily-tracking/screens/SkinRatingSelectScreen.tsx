import type { NativeStackScreenProps } from '@react-navigation/native-stack';

import { useToday } from '@/platform/clock/useToday';

import { DayQuestion } from '../parts/DayQuestion';
import { SkinRatingChoice } from '../parts/SkinRatingChoice';
import type { TrackingRoutes } from '../routes';

type SkinRatingSelectScreenProps = NativeStackScreenProps<
  TrackingRoutes['HomeStack'],
  'SkinRatingSelectScreen'
>;

export const SkinRatingSelectScreen = ({ navigation }: SkinRatingSelectScreenProps) => (
  <DayQuestion title="routines.skinRating.title">
    <SkinRatingChoice large today={useToday()} onSaved={navigation.goBack} />
  </DayQuestion>
);
