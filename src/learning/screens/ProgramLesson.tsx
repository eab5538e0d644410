import { useNavigation } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { getDuration } from '@/language/durations';
import { ActionBar } from '@/design-system/page/ActionBar';
import { ListRow } from '@/design-system/cards/ListRow';
import { Page } from '@/design-system/page/Page';
import { ScreenSeparator } from '@/design-system/page/ScreenSeparator';
import { TextBold } from '@/design-system/texts/TextBold';
import { Button } from '@/design-system/kit/Button';
import { Icon } from '@/design-system/kit/Icon';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { localDate } from '@/platform/clock/dayClock';
import { inBackground } from '@/platform/crash-reports/inBackground';

import {
  findNextAction,
  kindOf,
  readingOf,
  type ProgramLessonRecord,
  type ScheduleItem,
} from '../guidedProgram';
import { useGetLessonsLog, useLessonLog } from '../logQueries';
import { saveLessonLog } from '../logWrites';
import { BioModal } from '../parts/BioModal';
import { FollowedLesson } from '../parts/FollowedLesson';
import { LessonDetails } from '../parts/LessonDetails';
import { VideoComponent } from '../parts/VideoComponent';
import { WhatsNext } from '../parts/WhatsNext';
import { words } from '../programWords';
import type { LearningRoutes } from '../routes';

type Props = NativeStackScreenProps<LearningRoutes['ProgramsStack'], 'ProgramLesson'>;

/** A lesson of the guided program: a video or a text, with buttons to complete it and to continue. */
export function ProgramLesson({ navigation, route }: Props) {
  return (
    <FollowedLesson id={route.params.id}>
      {(lesson, schedule) => (
        <Lesson
          key={lesson.id}
          lesson={lesson}
          next={findNextAction(schedule, lesson.id)}
          showLesson={(id) => navigation.setParams({ id })}
        />
      )}
    </FollowedLesson>
  );
}

interface LessonProps {
  lesson: ProgramLessonRecord;
  next: ScheduleItem | undefined;
  /** Opens another lesson in place of this one. */
  showLesson: (id: number) => void;
}

function Lesson({ lesson, next, showLesson }: LessonProps) {
  const t = useTranslate();
  const { navigate } = useNavigation();
  const { id, title, description, mux_video, speakers } = lesson;
  const kind = kindOf(lesson);
  const host = speakers?.[0];
  const reading = readingOf(lesson);
  const isCompleted = !!useLessonLog({ lesson_id: id })?.completed;
  const [sheet, openSheet] = useState<'bio' | 'next'>();
  const closeSheet = () => openSheet(undefined);
  useBeginning(id);

  const complete = () =>
    inBackground(
      saveLessonLog({ lesson_id: id }, { completed: true, completion_date: localDate() }),
      'The lesson waits on the device',
    );
  const goOn = () => {
    complete();
    closeSheet();
    if (next?.kind === 'quiz') {
      const params = { quizId: next.content.id, from_programs: true };
      navigate('ContentStack', { screen: 'ContentQuiz', params });
    } else if (next) showLesson(next.content.id);
  };
  const openQuestions = () => {
    complete();
    navigate('ProgramsStack', { screen: 'ProgramLessonFaq', params: { id } });
  };
  const openSheetOfActives = () => {
    complete();
    navigate('ProgramsStack', { screen: 'ProgramLessonCheatsheet' });
  };

  return (
    <Page
      footer={
        (!isCompleted || kind !== 'cheatsheet') && (
          <ActionBar>
            {!isCompleted && (
              <Button flex bg="$backgroundSuccessHeavy" label={t(words.markAsCompleted)} onPress={complete} />
            )}
            {kind === 'faq' && (
              <Button flex outline={!isCompleted} label={t(words.toQuestions)} onPress={openQuestions} />
            )}
            {kind === 'video' && (
              <Button
                flex
                outline={!isCompleted}
                icon="next"
                iconRight
                label={t('next')}
                onPress={() => openSheet('next')}
              />
            )}
          </ActionBar>
        )
      }
    >
      <View gap="lg" marginH="pagePad">
        {kind === 'video' && mux_video && <VideoComponent mux_video={mux_video} title={title} />}
        <Text type="text40BO" color="$textPrimary" heading={1} marginT="md">
          {title}
        </Text>
        <LessonDetails
          duration={kind === 'video' ? getDuration(mux_video?.duration ?? 0) : undefined}
          host={host}
          isCompleted={isCompleted}
          toggleBio={() => openSheet('bio')}
        />
        <TextBold thinBold text={description} mainColor="$textDefault" lineHeight={26} />
        {kind === 'cheatsheet' && (
          <Button selfCenter marginT="md" label={t(words.explore)} onPress={openSheetOfActives} />
        )}
        {reading.length > 0 && (
          <View gap="md" marginT="md">
            <ScreenSeparator space="lg" />
            <Text type="text65M" color="$textPrimary" heading={2}>
              {t(words.readingMaterials)}
            </Text>
            {reading.map(({ title, postId }) => (
              <ListRow
                key={postId}
                icon="bookmark"
                tone="primary"
                title={title}
                trailing={<Icon name="chev_right" />}
                onPress={() => navigate('ContentStack', { screen: 'ContentStory', params: { postId } })}
              />
            ))}
          </View>
        )}
      </View>
      {host && <BioModal isOpen={sheet === 'bio'} onClose={closeSheet} speaker={host} />}
      <WhatsNext isOpen={sheet === 'next'} onClose={closeSheet} next={next} goOn={goOn} />
    </Page>
  );
}

/** Logs that the lesson was opened, once the loaded logs show that it is the first time. */
function useBeginning(lesson_id: number) {
  const { data: logs } = useGetLessonsLog();
  const log = useLessonLog({ lesson_id });
  const isNew = logs !== undefined && !log;
  useEffect(() => {
    if (isNew) inBackground(saveLessonLog({ lesson_id }), 'The beginning waits on the device');
  }, [isNew, lesson_id]);
}
