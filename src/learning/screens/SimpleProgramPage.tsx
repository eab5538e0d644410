import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useMemo, useState } from 'react';
import { type LayoutChangeEvent } from 'react-native';

import { useTranslate } from '@/language/useTranslate';
import { getDurationStr } from '@/language/durations';
import { useHeaderTitle } from '@/routing/headerOptions';
import { Loaded } from '@/design-system/loading/Loaded';
import { Page } from '@/design-system/page/Page';
import { ProgressBar } from '@/design-system/progress/ProgressBar';
import { Button } from '@/design-system/kit/Button';
import { Card } from '@/design-system/kit/Card';
import { Icon } from '@/design-system/kit/Icon';
import { StateScreen } from '@/design-system/loading/StateScreen';
import { Text } from '@/design-system/kit/Text';
import { TouchableOpacity } from '@/design-system/kit/TouchableOpacity';
import { View } from '@/design-system/kit/View';
import { localDate } from '@/platform/clock/dayClock';
import { inBackground } from '@/platform/crash-reports/inBackground';
import { settings } from '@/platform/settings/settings';
import type { Program } from '@/server-access/endpoints/programs';

import { lessonsOf, progressOf, type CourseEntry } from '../courses';
import { useGetLessonsIdLog } from '../logQueries';
import { saveLessonLog } from '../logWrites';
import { YoutubeFrame } from '../parts/YoutubeFrame';
import { useGetAvailablePrograms } from '../programQueries';
import type { LearningRoutes } from '../routes';
import { words } from '../words';

type Props = NativeStackScreenProps<LearningRoutes['ProgramsStack'], 'SimpleProgramPage'>;

/** A video course with its lessons, one of which can be open, and the user's progress. */
export function SimpleProgramPage({ navigation, route }: Props) {
  const t = useTranslate();
  const { index = 0, title } = route.params ?? {};
  const programs = useGetAvailablePrograms();
  const course = programs.data?.[index];
  useHeaderTitle(course?.name ?? title, navigation);
  return (
    <Page>
      <Loaded
        size="screen"
        query={programs}
        isEmpty={() => lessonsOf(course).length === 0}
        empty={
          <StateScreen
            title={t(words.programGone)}
            buttonLabel={t('goBack')}
            onPress={() => navigation.goBack()}
          />
        }
      >
        {() => <Course course={course!} />}
      </Loaded>
    </Page>
  );
}

function Course({ course }: { course: Program }) {
  const lessons = useMemo(() => lessonsOf(course), [course]);
  const opened = useGetLessonsIdLog(course.id);
  const [shown, show] = useState<number>();
  const note = ({ id: lesson_id }: CourseEntry) => {
    if (opened?.has(lesson_id)) return;
    const saved = saveLessonLog(
      { lesson_id, program_id: course.id },
      { completed: true, completion_date: localDate() },
    );
    inBackground(saved, 'The lesson waits on the device');
  };
  return (
    <View gap="lg" marginH="pagePad">
      <HeaderCardExpandable progress={opened && progressOf(lessons, opened)} />
      {lessons.map((entry, place) => (
        <Lesson
          key={entry.id}
          entry={entry}
          number={place + 1}
          isOpen={shown === entry.id}
          isCompleted={!!opened?.has(entry.id)}
          onToggle={() => show(shown === entry.id ? undefined : entry.id)}
          onPlay={() => note(entry)}
        />
      ))}
    </View>
  );
}

function HeaderCardExpandable({ progress }: { progress: number | undefined }) {
  const t = useTranslate();
  return (
    <Card gap="md">
      <Text type="text65M" color="$textPrimary" center heading={2}>
        {t(words.yourProgress)}
      </Text>
      <View row centerV gap="lg">
        <View flex>
          <ProgressBar height={8} value={progress ?? 0} color="$backgroundSuccessHeavy" />
        </View>
        <Text type="text80M">{progress === undefined ? '–' : `${progress}%`}</Text>
      </View>
    </Card>
  );
}

interface LessonProps {
  entry: CourseEntry;
  number: number;
  isOpen: boolean;
  isCompleted: boolean;
  onToggle: () => void;
  onPlay: () => void;
}

/** A lesson of a course. Its title and player share a card, so that it is easy to find when it opens. */
function Lesson({ entry, number, isOpen, isCompleted, onToggle, onPlay }: LessonProps) {
  const t = useTranslate();
  const [width, setWidth] = useState(0);
  const measure = ({ nativeEvent }: LayoutChangeEvent) => setWidth(nativeEvent.layout.width);
  const position = (
    <Text type="text90M" color="$textNeutral">
      {t(words.lesson, { n: number })}
    </Text>
  );
  return (
    <Card padding={0} hidden onLayout={measure}>
      {isOpen && (
        <View>
          <View row centerV spread paddingL="lg">
            {position}
            <Button ghost icon="close" aria-label={t('close')} onPress={onToggle} />
          </View>
          <YoutubeFrame
            video_id={entry.extra?.video_id ?? settings.videos.first}
            title={entry.title}
            w={width}
            onPressPlay={onPlay}
          />
        </View>
      )}
      <TouchableOpacity padding="lg" gap="xs" aria-expanded={isOpen} onPress={onToggle}>
        {!isOpen && position}
        <View row centerV gap="lg">
          <View flex gap="xs">
            <Text type="text70M" lineHeight={20}>
              {entry.title}
            </Text>
            <Text type="text80R" italic color="$textNeutral">
              {getDurationStr(entry.extra?.duration)}
            </Text>
          </View>
          {isCompleted ? (
            <Icon
              group="icons.filled"
              name="success"
              size={30}
              color="$iconSuccessLight"
              aria-label={t(words.done)}
            />
          ) : (
            !isOpen && (
              <View row centerV gap="sm" br="br100" bg="$violet" paddingH="lg" style={{ minHeight: 32 }}>
                <Icon group="icons.filled" name="play" size={16} color="$iconPrimary" />
                <Text type="text80M" color="$textPrimary" on="$violet">
                  {t(words.play)}
                </Text>
              </View>
            )
          )}
        </View>
      </TouchableOpacity>
    </Card>
  );
}
