import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { memo, useCallback, useMemo, useState } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { useHeaderSettings } from '@/routing/headerOptions';
import { CacheImage } from '@/design-system/pictures/CacheImage';
import { Page } from '@/design-system/page/Page';
import { PagedList } from '@/design-system/page/PagedList';
import { Badge } from '@/design-system/kit/Badge';
import { Card } from '@/design-system/kit/Card';
import { Icon } from '@/design-system/kit/Icon';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { ContentSkeletonList } from '@/design-system/skeletons/lists';
import { useScreenMetrics } from '@/platform/device/screen';
import type { ContentQuiz } from '@/server-access/endpoints/quizzes';

import { useGetQuizLog } from '../logQueries';
import { QuizPreview } from '../parts/QuizPreview';
import { rememberQuiz, useGetQuizzes } from '../quizQueries';
import { isNewQuiz } from '../quizRules';
import type { LearningRoutes } from '../routes';
import { words } from '../words';

type Props = NativeStackScreenProps<LearningRoutes['ContentStack'], 'QuizList'>;

/** All quizzes, with a check on those that the user has finished. */
export function QuizList({ navigation }: Props) {
  const t = useTranslate();
  const title = t(words.quizzes);
  useHeaderSettings(
    useMemo(() => ({ title }), [title]),
    navigation,
  );
  const quizzes = useGetQuizzes();
  const { data: logs, refetch: refetchLogs } = useGetQuizLog();
  const done = useMemo(() => new Set(logs?.flatMap((log) => (log.outcome ? log.quiz_id : []))), [logs]);
  const [selected, select] = useState<ContentQuiz>();
  const renderRow = useCallback(
    (quiz: ContentQuiz) => <QuizListCard item={quiz} isDone={done.has(quiz.id)} onSelect={select} />,
    [done],
  );
  const navToQuiz = (quiz: ContentQuiz) => {
    select(undefined);
    rememberQuiz(quiz);
    navigation.navigate('ContentQuiz', { quizId: quiz.id });
  };
  return (
    <Page hasList>
      <PagedList
        query={{ ...quizzes, refetch: () => Promise.all([quizzes.refetch(), refetchLogs()]) }}
        renderRow={renderRow}
        skeleton={<ContentSkeletonList />}
        source="posts"
      />
      <QuizPreview item={selected} onClose={() => select(undefined)} navToQuiz={navToQuiz} />
    </Page>
  );
}

interface QuizListCardProps {
  item: ContentQuiz;
  isDone: boolean;
  onSelect: (quiz: ContentQuiz) => void;
}

const QuizListCard = memo(function QuizListCard({ item, isDone, onSelect }: QuizListCardProps) {
  const t = useTranslate();
  const { w } = useScreenMetrics();
  const side = w(15);
  return (
    <View paddingT="md">
      <Card row centerV gap="lg" onPress={() => onSelect(item)} style={{ minHeight: 100 }}>
        {item.main_image_url ? (
          <CacheImage source={item.main_image_url} style={{ width: side, height: side, borderRadius: 12 }} />
        ) : (
          <View center style={{ width: side, height: side }}>
            <Text style={{ fontSize: 36, lineHeight: 46 }}>{item.emoji}</Text>
          </View>
        )}
        <View flex gap="xs">
          <Text type="text70M" lineHeight={20} numberOfLines={2}>
            {item.title}
          </Text>
          <Text type="text90R" color="$textNeutral" numberOfLines={1}>
            {item.description}
          </Text>
        </View>
        {isDone && (
          <Icon
            group="icons.filled"
            name="success"
            size={22}
            color="$iconSuccess"
            aria-label={t(words.done)}
          />
        )}
      </Card>
      {isNewQuiz(item) && (
        <Badge
          icon="sparkle"
          bg="$backgroundPrimaryHeavy"
          label={t(words.newQuiz)}
          size={22}
          paddingH="md"
          style={{ position: 'absolute', top: 0, right: 14 }}
        />
      )}
    </View>
  );
});
