import { useRef } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { TextBold } from '@/design-system/texts/TextBold';
import { Button } from '@/design-system/kit/Button';
import { Sheet } from '@/design-system/overlays/Sheet';
import { View } from '@/design-system/kit/View';

import { isDoneElsewhere, type LogPhase } from '../practice';
import { words } from '../programWords';
import { VideoComponent } from './VideoComponent';

interface PracticeTaskProps {
  task: LogPhase;
  isOpen: boolean;
  onClose: () => void;
  /** Called when the sheet has closed: iOS would dismiss a screen that is opened before. */
  onDone: (task: LogPhase) => void;
}

/** A sheet that explains a task of the practice, before the screen opens on which it is done. */
export function PracticeTask({ task, isOpen, onClose, onDone }: PracticeTaskProps) {
  const t = useTranslate();
  const isDone = useRef(false);
  const { day, type, prompt, action } = task;
  const label = isDoneElsewhere(task)
    ? words.go
    : words.practice[type === 'affirmation' ? 'affirm' : 'complete'];
  const leadOn = () => {
    if (isDone.current) onDone(task);
    isDone.current = false;
  };
  return (
    <Sheet isOpen={isOpen} onClose={onClose} onGone={leadOn} title={`${t(words.practice.day)} ${day}`}>
      <View gap="xl">
        <TextBold fontSize={18} lineHeight={27} textAlign="center" text={prompt ?? ''} />
        {action?.actionType === 'watch' && (
          <VideoComponent mux_video={{ playback_id: action.mux_id }} title={prompt ?? ''} />
        )}
        <Button
          label={t(label)}
          onPress={() => {
            isDone.current = true;
            onClose();
          }}
        />
      </View>
    </Sheet>
  );
}
