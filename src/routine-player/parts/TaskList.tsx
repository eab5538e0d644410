import { useEffect, useRef } from 'react';
import { type LayoutChangeEvent, ScrollView, StyleSheet } from 'react-native';

import { useColor } from '@/design-system/colors/colorMode';
import { Icon } from '@/design-system/kit/Icon';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { BlurredPage } from '@/design-system/overlays/BlurredPage';
import { ExpiryWarning } from '@/product-cards/ExpiryWarning';
import { RoutineWarning } from '@/routine-core/RoutineWarning';
import { SimpleProductCard } from '@/routine-core/SimpleProductCard';

import { isWait, type PlayerTask } from '../playerTasks';
import { DoneMark } from './DoneMark';
import { useTaskHeight } from './useTaskHeight';

interface TaskRowProps {
  task: PlayerTask;
  place: 'before' | 'current' | 'after';
  isDone: boolean;
  onLayout: (event: LayoutChangeEvent) => void;
}

function TaskRow({ task, place, isDone, onLayout }: TaskRowProps) {
  const isCurrent = place === 'current';
  const paint = useColor();
  // Only the background fades: the texts stay readable from afar.
  const ground = paint(
    place === 'after' ? '$backgroundNeutral' : '$backgroundDefaultLight',
    isCurrent ? 1 : 0.8,
  );
  return (
    <View
      row
      centerV
      gap="lg"
      paddingH="lg"
      br="br40"
      shadow={isCurrent ? 'sh10' : undefined}
      aria-current={isCurrent ? 'step' : undefined}
      onLayout={onLayout}
      style={{ minHeight: useTaskHeight(), backgroundColor: ground }}
    >
      {isWait(task) ? (
        <>
          <View center style={styles.picture}>
            <Icon name="time" size={24} />
          </View>
          <Text flex type="text70M" lineHeight={20}>
            {task.name}
          </Text>
        </>
      ) : (
        <>
          <SimpleProductCard isLarge addPadding={false} {...task} warning={<RoutineWarning id={task.id} />} />
          <ExpiryWarning {...task} />
          {place === 'before' ? (
            <DoneMark isDone={isDone} />
          ) : (
            <Icon group="icons.filled" name="empty_circle" size={24} color="$backgroundDisabled" />
          )}
        </>
      )}
    </View>
  );
}

interface TaskListProps {
  tasks: readonly PlayerTask[];
  currentTaskIndex: number;
  completedTasks: readonly PlayerTask['id'][];
}

/** All tasks of the player, scrolled to the current one. */
export function TaskList({ tasks, currentTaskIndex, completedTasks }: TaskListProps) {
  const list = useRef<ScrollView>(null);
  // Rows grow with enlarged texts.
  const tops = useRef<number[]>([]);
  useEffect(() => list.current?.scrollTo({ y: tops.current[currentTaskIndex] ?? 0 }), [currentTaskIndex]);
  return (
    <View flex hidden roundedTop>
      <BlurredPage />
      <ScrollView
        ref={list}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.rows}
        tabIndex={0}
      >
        {tasks.map((task, index) => (
          <TaskRow
            key={task.id}
            task={task}
            place={index < currentTaskIndex ? 'before' : index > currentTaskIndex ? 'after' : 'current'}
            isDone={completedTasks.includes(task.id)}
            onLayout={({ nativeEvent: { layout } }) => {
              tops.current[index] = layout.y;
              if (index === currentTaskIndex) list.current?.scrollTo({ y: layout.y });
            }}
          />
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { width: 40 },
  rows: { gap: 6, paddingHorizontal: 12, paddingBottom: 12 },
});
