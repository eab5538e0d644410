import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';

import { isWait, type PlayerTask } from '../playerTasks';

interface CurrentTaskViewProps {
  taskData: PlayerTask;
  mirrorMode: boolean;
}

/** What to do now, to be read at arm's length. */
export function CurrentTaskView({ taskData: task, mirrorMode }: CurrentTaskViewProps) {
  const brand = isWait(task) ? null : task.brand;
  return (
    <View gap="xs" marginH="pagePad" aria-live="polite">
      {!!brand && (
        <Text type="text60M" center numberOfLines={1}>
          {brand}
        </Text>
      )}
      <Text
        type={mirrorMode ? 'text50BO' : 'text30BO'}
        lineHeight={mirrorMode ? 28 : 40}
        color="$textPrimary"
        center
        scale
        numberOfLines={2}
        heading={1}
      >
        {task.name}
      </Text>
    </View>
  );
}
