import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { Loaded } from '@/design-system/loading/Loaded';
import { Page } from '@/design-system/page/Page';
import { StateScreen } from '@/design-system/loading/StateScreen';

import { findLesson, type ProgramLessonRecord, type ScheduleItem } from '../guidedProgram';
import { useFollowedModule } from '../programQueries';
import { words } from '../programWords';

interface FollowedLessonProps {
  id: number;
  children: (lesson: ProgramLessonRecord, schedule: readonly ScheduleItem[][]) => ReactNode;
}

/** The page of a lesson in the module that the user follows. */
export function FollowedLesson({ id, children }: FollowedLessonProps) {
  const t = useTranslate();
  const { navigate } = useNavigation();
  const { module, schedule } = useFollowedModule();
  const lesson = findLesson(schedule, id);
  if (lesson) return children(lesson, schedule);
  return (
    <Page>
      <Loaded size="screen" query={module}>
        {() => (
          <StateScreen
            title={t(words.lessonGone)}
            buttonLabel={t(words.sessions)}
            onPress={() => navigate('ProgramsStack', { screen: 'ProgramInProgress' })}
          />
        )}
      </Loaded>
    </Page>
  );
}
