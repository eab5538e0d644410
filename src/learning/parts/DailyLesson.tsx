import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { useTranslate } from '@/language/useTranslate';
import { getDuration } from '@/language/durations';
import { getFollowingColor } from '@/design-system/colors/colorNames';
import type { ColorToken } from '@/design-system/colors/colorTable';
import { CacheImage } from '@/design-system/pictures/CacheImage';
import { Card } from '@/design-system/kit/Card';
import { Collapsible } from '@/design-system/kit/Collapsible';
import { Icon } from '@/design-system/kit/Icon';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { settings } from '@/platform/settings/settings';
import type { ContentQuiz } from '@/server-access/endpoints/quizzes';

import {
  kindOf,
  type ProgramLessonRecord,
  type ProgramSession,
  type Progress,
  type ProgressByKind,
} from '../guidedProgram';
import { useGetAllLogs } from '../logQueries';
import { words } from '../programWords';
import { CircleElement } from './CircleElement';
import { Pill } from './Pill';
import { stillOf } from './VideoComponent';

interface DailyLessonProps {
  data: ProgramSession;
  /** The index of the session in its module. */
  session: number;
}

/** A session of the guided program, with its lessons and quizzes in order. */
export function DailyLesson({ data, session }: DailyLessonProps) {
  const t = useTranslate();
  const progress = useGetAllLogs();
  const progressOf = (kind: keyof ProgressByKind, id: number) =>
    progress && (progress[kind].get(id) ?? 'notStarted');
  const [isOpen, setOpen] = useState(true);
  const color: ColorToken = `${getFollowingColor(data.id - 1)}30`;
  const items = data.lessons ?? [];
  const facts = [
    t(words.minutes, { n: data.duration ?? 0 }),
    t(words.lessons, { count: items.length }),
    t(words.quizzes, { count: items.filter((item) => item.lesson_quiz).length }),
  ];
  return (
    <View gap="xl" marginH="pagePad">
      <Card>
        <Collapsible
          label={data.title}
          isExpanded={isOpen}
          onToggle={setOpen}
          header={() => (
            <View row centerV gap="lg">
              <View flex gap="xs">
                <Text type="text90M" color="$textNeutral">
                  {t(words.session, { n: session + 1 })}
                </Text>
                <Text type="text50M" color="$textPrimary" heading={2}>
                  {data.title}
                </Text>
                <Text type="text80R" color="$textNeutral">
                  {facts.join(' | ')}
                </Text>
              </View>
              <Icon name={isOpen ? 'chev_down' : 'chev_up'} />
            </View>
          )}
        >
          <Text lineHeight={25} marginT="lg">
            {data.description}
          </Text>
        </Collapsible>
      </Card>
      {items.map(({ id, program_lesson: lesson, lesson_quiz: quiz }, place) => (
        <View key={id} gap="md">
          <Pill>{t(words.lesson, { n: place + 1 })}</Pill>
          {lesson && (
            <LessonBox lesson={lesson} color={color} progress={progressOf('program_lesson', lesson.id)} />
          )}
          {quiz && <QuizBox quiz={quiz} color={color} progress={progressOf('quiz', quiz.id)} />}
        </View>
      ))}
    </View>
  );
}

interface ItemProps {
  /** The colour of the session. */
  color: ColorToken;
  /** The progress of the lesson or quiz; undefined while it loads. */
  progress: Progress | 'notStarted' | undefined;
}

function LessonBox({ lesson, ...item }: ItemProps & { lesson: ProgramLessonRecord }) {
  const t = useTranslate();
  const { navigate } = useNavigation();
  const isVideo = kindOf(lesson) === 'video';
  return (
    <ItemBox
      {...item}
      isVideo={isVideo}
      picture={isVideo ? stillOf(lesson.mux_video) : settings.learningPictures.questions}
      kind={t(isVideo ? words.video : words.textLesson)}
      title={lesson.title}
      duration={isVideo ? getDuration(lesson.mux_video?.duration ?? 0) : undefined}
      onPress={() => navigate('ProgramsStack', { screen: 'ProgramLesson', params: { id: lesson.id } })}
    />
  );
}

function QuizBox({ quiz, ...item }: ItemProps & { quiz: ContentQuiz }) {
  const t = useTranslate();
  const { navigate } = useNavigation();
  const params = { quizId: quiz.id, from_programs: true };
  return (
    <ItemBox
      {...item}
      picture={settings.learningPictures.quiz}
      kind={t(words.quiz)}
      title={quiz.title}
      duration={quiz.duration}
      onPress={() => navigate('ContentStack', { screen: 'ContentQuiz', params })}
    />
  );
}

interface ItemBoxProps extends ItemProps {
  picture: string;
  kind: string;
  title: string;
  duration?: string | null;
  isVideo?: boolean;
  onPress: () => void;
}

function ItemBox({ picture, kind, title, duration, color, progress, isVideo, onPress }: ItemBoxProps) {
  return (
    <Card row centerV gap="lg" onPress={onPress}>
      <View center hidden br="br40" bg="blackish" style={styles.picture}>
        <CacheImage source={picture} style={[StyleSheet.absoluteFill, { opacity: 0.78 }]} />
        {isVideo && <Icon group="icons.filled" name="play" size={22} tint="#fff" />}
      </View>
      <View flex gap="xs">
        <Text type="text90M" color={color} on="$backgroundDefaultLight">
          {kind}
          {!!duration && (
            <Text type="text90R" color="$textNeutral">
              {'  '}
              {duration}
            </Text>
          )}
        </Text>
        <Text type="text70M" lineHeight={20}>
          {title}
        </Text>
      </View>
      <View style={styles.progress}>{progress && <CircleElement progress={progress} />}</View>
    </Card>
  );
}

const styles = StyleSheet.create({ picture: { width: 50, height: 50 }, progress: { width: 28 } });
