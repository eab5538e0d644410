import type { NativeStackScreenProps } from '@react-navigation/native-stack';

import { useTranslate } from '@/language/useTranslate';
import { GradientView } from '@/design-system/backgrounds/GradientView';
import { Page } from '@/design-system/page/Page';
import { Button } from '@/design-system/kit/Button';
import { Card } from '@/design-system/kit/Card';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { useHeaderTitle } from '@/routing/headerOptions';

import { enrol } from '../enrolment';
import { useGetProgramLogs } from '../logQueries';
import { CalibrationHistory } from '../parts/CalibrationHistory';
import { DailyLogHistory } from '../parts/DailyLogHistory';
import { EventsHistory } from '../parts/EventsHistory';
import { HistoryButton } from '../parts/History';
import { KelvraRoutineHistory } from '../parts/KelvraRoutineHistory';
import { KelvraIcon } from '../parts/ProgramIcons';
import { words } from '../programWords';
import type { LearningRoutes } from '../routes';

type Props = NativeStackScreenProps<LearningRoutes['ProgramsStack'], 'TrackerDashboard'>;

/** The dashboard of the guided program, with its lessons and the histories of its tracker. */
export function TrackerDashboard({ navigation }: Props) {
  const t = useTranslate();
  useHeaderTitle(t(words.dashboard), navigation);
  const { data: logs, isLoading, failureReason } = useGetProgramLogs();
  const goOn = () => {
    // Only with loaded logs: otherwise somebody who began long ago would be enrolled and welcomed again.
    if (logs?.every(({ program_id }) => program_id !== 1)) enrol();
    navigation.navigate('ProgramsScreen');
  };
  return (
    <Page>
      <View gap="xl" marginH="pagePad">
        <Card padding={0} hidden>
          <GradientView
            firstColor="$backgroundPrimaryLight"
            secondColor="$backgroundPrimaryMedium"
            extraStyle={{ flex: 0, flexBasis: 'auto', flexShrink: 0 }}
          >
            <View center paddingT="lg">
              <KelvraIcon size={110} />
            </View>
          </GradientView>
          <View padding="lg" gap="lg">
            <Text type="text70R" color="$textPrimary" lineHeight={25} heading={2}>
              {t(words.retired)}
            </Text>
            <Button
              icon="next"
              iconRight
              busy={isLoading && !failureReason}
              label={t(words.continueLessons)}
              onPress={goOn}
            />
          </View>
        </Card>
        <Card gap="md">
          <KelvraRoutineHistory />
          <EventsHistory />
          <DailyLogHistory />
          <CalibrationHistory />
          <HistoryButton label={t(words.photos.button)} onPress={() => navigation.navigate('PhotoDiary')} />
        </Card>
      </View>
    </Page>
  );
}
