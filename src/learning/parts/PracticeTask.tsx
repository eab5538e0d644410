import { useTranslate } from '@/language/useTranslate';
import { TextBold } from '@/design-system/components/TextBold';
import { Button } from '@/design-system/kit/Button';
import { Sheet } from '@/design-system/overlays/Sheet';
import { View } from '@/design-system/kit/View';

import { isDoneElsewhere, type LogPhase } from '../practice';
import { words } from '../programWords';
import { VideoComponent } from './VideoComponent';

interface PracticeTaskProps {
  task: LogPhase | undefined;
  onClose: () => void;
  onDone: (task: LogPhase) => void;
}

/** What is to do on a day, before the screen comes on which it is done. */
export function PracticeTask({ task, onClose, onDone }: PracticeTaskProps) {
  const t = useTranslate();
  if (!task) return null;
  const { day, type, prompt, action } = task;
  const label = isDoneElsewhere(task)
    ? words.go
    : words.practice[type === 'affirmation' ? 'affirm' : 'complete'];
  return (
    <Sheet isOpen onClose={onClose} title={`${t(words.practice.day)} ${day}`}>
      <View gap="xl">
        <TextBold fontSize={18} lineHeight={27} textAlign="center" text={prompt ?? ''} />
        {action?.actionType === 'watch' && (
          <VideoComponent mux_video={{ playback_id: action.mux_id }} title={prompt ?? ''} />
        )}
        <Button label={t(label)} onPress={() => onDone(task)} />
      </View>
    </Sheet>
  );
}
