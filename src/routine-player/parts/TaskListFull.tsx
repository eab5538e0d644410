import { ScrollView, StyleSheet } from 'react-native';

import { useTranslate } from '@/language/useTranslate';
import { Card } from '@/design-system/kit/Card';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { pageWidth } from '@/platform/device/screen';
import { RoutineWarning } from '@/routine-core/RoutineWarning';
import { SimpleProductCard } from '@/routine-core/SimpleProductCard';

import { isWait, type PlayerTask } from '../playerTasks';
import { DoneMark } from './DoneMark';
import { useTaskHeight } from './useTaskHeight';

interface TaskListFullProps {
  tasks: readonly PlayerTask[];
  completedTasks: readonly PlayerTask['id'][];
}

/** The products of a finished routine, and which of them were used. */
export function TaskListFull({ tasks, completedTasks }: TaskListFullProps) {
  const t = useTranslate();
  const minHeight = useTaskHeight();
  return (
    <ScrollView contentContainerStyle={styles.list} tabIndex={0}>
      <View centerH marginB="lg">
        <Text aria-hidden style={styles.emoji}>
          🥳
        </Text>
        <Text type="text40BO" color="$textPrimary" center heading={1}>
          {t('routinePlayer.routineSummary')}
        </Text>
      </View>
      {tasks.map(
        (task) =>
          !isWait(task) && (
            <Card
              key={task.id}
              row
              centerV
              gap="lg"
              paddingV={0}
              shadow={undefined}
              outline="$outlineDefault"
              style={{ minHeight }}
            >
              <SimpleProductCard
                isLarge
                addPadding={false}
                {...task}
                warning={<RoutineWarning id={task.id} />}
              />
              <DoneMark isDone={completedTasks.includes(task.id)} size={32} />
            </Card>
          ),
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  list: { gap: 8, padding: 12, width: '100%', maxWidth: pageWidth, alignSelf: 'center' },
  emoji: { fontSize: 96, lineHeight: 120 },
});
