import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { Loaded } from '@/design-system/loading/Loaded';
import { Page } from '@/design-system/page/Page';
import { useRefresh } from '@/design-system/loading/useRefresh';
import { StateScreen } from '@/design-system/loading/StateScreen';
import { View } from '@/design-system/kit/View';
import { useHeaderTitle } from '@/routing/headerOptions';
import { together } from '@/server-access/reading';

import type { ProgramSession } from '../guidedProgram';
import { useGetLessonsLog, useGetQuizLog } from '../logQueries';
import { DailyLesson } from '../parts/DailyLesson';
import { SessionCircles } from '../parts/SessionCircles';
import { useFollowedModule } from '../programQueries';
import { changeSession, useProgramStore } from '../programStore';
import { words } from '../programWords';
import type { LearningRoutes } from '../routes';

type Props = NativeStackScreenProps<LearningRoutes['ProgramsStack'], 'ProgramInProgress'>;

/** The sessions of the module that the user follows, one of them open. */
export function ProgramInProgress({ navigation, route }: Props) {
  const t = useTranslate();
  useHeaderTitle(t(words.sessions), navigation);
  const { module, schedule } = useFollowedModule();
  const withProgress = together(module, useGetLessonsLog(), useGetQuizLog());
  const current = useProgramStore(({ currentSession }) => currentSession);
  const wanted = route.params?.session;
  useEffect(() => {
    if (wanted !== undefined) changeSession(wanted);
  }, [wanted]);
  return (
    <Page
      header={
        <View paddingV="md">
          <SessionCircles schedule={schedule} />
        </View>
      }
      refresh={useRefresh(withProgress)}
    >
      <Loaded size="screen" query={module}>
        {({ schedule: sessions }) => {
          const session = (sessions as (ProgramSession | null)[] | null | undefined)?.[current];
          return session?.lessons?.length ? (
            <DailyLesson key={session.id} data={session} session={current} />
          ) : (
            <StateScreen title={t('footers.videos.nullCase')} />
          );
        }}
      </Loaded>
    </Page>
  );
}
