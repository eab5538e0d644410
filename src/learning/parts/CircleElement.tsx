import { useTranslate } from '@/language/useTranslate';
import { Icon } from '@/design-system/kit/Icon';
import { View } from '@/design-system/kit/View';

import type { Progress } from '../guidedProgram';
import { words } from '../programWords';

const marks = {
  notStarted: { bg: '$overlayNeutral', icon: 'show', color: '$iconNeutral' },
  inProgress: { bg: '$green', icon: 'show', color: '$iconSuccess' },
  completed: { bg: '$backgroundSuccessHeavy', icon: 'success', color: '$iconDefaultLight' },
} as const;

/** A mark for the progress of a lesson or quiz. */
export function CircleElement({ progress }: { progress: Progress | 'notStarted' }) {
  const t = useTranslate();
  const { bg, icon, color } = marks[progress];
  return (
    <View center br="br100" bg={bg} style={{ width: 28, height: 28 }}>
      <Icon name={icon} size={16} color={color} aria-label={t(words.progress[progress])} />
    </View>
  );
}
