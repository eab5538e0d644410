import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { RoutineWarning } from '@/routine-core/RoutineWarning';

import { isWait, type PlayerTask } from '../playerTasks';

interface CurrentTaskViewProps {
  taskData: PlayerTask;
  isSlim: boolean;
}

/** The current task of the player, to be read at arm's length. */
export function CurrentTaskView({ taskData: task, isSlim }: CurrentTaskViewProps) {
  const brand = isWait(task) ? null : task.brand;
  return (
    <View gap="xs" marginH="pagePad" aria-live="polite">
      {!!brand && (
        <Text type="text60M" center numberOfLines={1}>
          {brand}
        </Text>
      )}
      <Text
        type={isSlim ? 'text50BO' : 'text30BO'}
        lineHeight={isSlim ? 28 : 40}
        color="$textPrimary"
        center
        scale
        numberOfLines={2}
        heading={1}
      >
        {task.name}
      </Text>
      {!isWait(task) && <RoutineWarning id={task.id} center />}
    </View>
  );
}
