import { useState } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { useDisclose } from '@/design-system/dialogs/useDisclose';
import { Loaded } from '@/design-system/loading/Loaded';
import { Button } from '@/design-system/kit/Button';
import { Card } from '@/design-system/kit/Card';
import { showAlert } from '@/design-system/overlays/showAlert';
import { Text } from '@/design-system/kit/Text';
import { TouchableOpacity } from '@/design-system/kit/TouchableOpacity';
import { View } from '@/design-system/kit/View';
import { useToday } from '@/platform/clock/useToday';
import { inBackground } from '@/platform/crash-reports/inBackground';
import { useStoredString } from '@/platform/storage/storedValues';
import { followPayload } from '@/messaging/followNotification';
import type { Program } from '@/server-access/endpoints/programs';

import { useGetLogPhaseLogs } from '../logQueries';
import { saveLogPhase } from '../logWrites';
import { daysSince, isDoneElsewhere, openPhases, placeOf, startByLogs, type LogPhase } from '../practice';
import { words } from '../programWords';
import { PracticeTask } from './PracticeTask';

/** The practice after the lessons: some weeks with small tasks on certain days. */
export function LogSchedule({ module }: { module: Program }) {
  const t = useTranslate();
  const today = useToday();
  const logs = useGetLogPhaseLogs();
  const [kept, setStart] = useStoredString(`kelvra.start_date_apply_log_module_${module.id}`);
  const [task, setTask] = useState<LogPhase>();
  const sheet = useDisclose();
  const phases = (module.programs_log_phases ?? []) as LogPhase[];

  const leadOn = (phase: LogPhase) => {
    const isCompleted = logs.data?.some(({ log_phase_id }) => log_phase_id === phase.id);
    if (!isCompleted) inBackground(saveLogPhase(phase.id), 'The task waits on the device');
    if (isDoneElsewhere(phase)) followPayload(placeOf(phase));
  };
  const open = (phase: LogPhase, elapsed: number) => {
    if (elapsed < 0) showAlert(t(words.practice.tooEarly));
    else if (!isDoneElsewhere(phase) || placeOf(phase)) {
      setTask(phase);
      sheet.onOpen();
    }
  };

  return (
    <View gap="lg">
      <View gap="xs">
        <Text type="text50M" color="$textPrimary" center heading={2}>
          {t(words.practice.title)}
        </Text>
        <Text type="text80R" center color="$textNeutralHeavy">
          {t(words.practice.text)}
        </Text>
      </View>
      <Loaded query={logs}>
        {(done) => {
          const start = kept ?? startByLogs(phases, done);
          if (!start) return <NotStarted onStart={() => setStart(today)} />;
          const elapsed = daysSince(start, today);
          return (
            <Card row wrap center gap="lg">
              {openPhases(phases, elapsed).map((phase) => {
                const isCompleted = done.some(({ log_phase_id }) => log_phase_id === phase.id);
                const isLate = !isCompleted && elapsed >= phase.day;
                return (
                  <DayBoxLogPhase
                    key={phase.id}
                    day={phase.day}
                    state={isCompleted ? 'completed' : isLate ? 'late' : 'due'}
                    onPress={() => open(phase, elapsed)}
                  />
                );
              })}
            </Card>
          );
        }}
      </Loaded>
      {task && <PracticeTask task={task} isOpen={sheet.isOpen} onClose={sheet.onClose} onDone={leadOn} />}
    </View>
  );
}

function NotStarted({ onStart }: { onStart: () => void }) {
  const t = useTranslate();
  return (
    <Card gap="lg">
      <Text lineHeight={25}>{t(words.practice.beforeStarting)}</Text>
      <View row right>
        <Button outline label={t(words.practice.start)} onPress={onStart} />
      </View>
    </Card>
  );
}

const looks = {
  late: { bg: '$red', outline: '$outlineDanger', color: '$textDanger' },
  completed: { bg: '$green', outline: '$outlineSuccess', color: '$textSuccess' },
  due: { bg: '$violet', outline: '$outlinePrimary', color: '$textPrimary' },
} as const;

interface DayBoxProps {
  day: number;
  state: keyof typeof looks;
  onPress: () => void;
}

/** A day of the practice with a task. Overdue tasks stand out, completed ones don't. */
function DayBoxLogPhase({ day, state, onPress }: DayBoxProps) {
  const t = useTranslate();
  const { bg, outline, color } = looks[state];
  const label = `${t(words.practice.day)} ${day}`;
  return (
    <TouchableOpacity
      center
      br="br100"
      bg={bg}
      outline={outline}
      aria-label={state === 'completed' ? `${label}, ${t(words.progress.completed)}` : label}
      onPress={onPress}
      style={{ width: 45, height: 45 }}
    >
      <Text type="text100R" lineHeight={12} color={color} on={bg}>
        {t(words.practice.day)}
      </Text>
      <Text type="text70M" lineHeight={18} color={color} on={bg}>
        {day}
      </Text>
    </TouchableOpacity>
  );
}
