import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { Loaded } from '@/design-system/loading/Loaded';
import { TextField } from '@/design-system/fields/TextField';
import { localDate } from '@/platform/clock/dayClock';
import { useToday } from '@/platform/clock/useToday';
import { useScreenMetrics } from '@/platform/device/screen';
import { changeDraft, dropDraft, readDraft } from '@/platform/storage/drafts';
import type { NoteLog } from '@/server-access/endpoints/dailyLogs';

import { useGetNotesLogById } from '../logQueries';
import { useDeleteNotesLog, useManageNotesLog } from '../logWrites';
import { DayQuestion } from '../parts/DayQuestion';
import { SaveDeleteButton } from '../parts/SaveDeleteButton';
import type { TrackingRoutes } from '../routes';

type NoteScreenProps = NativeStackScreenProps<TrackingRoutes['HomeStack'], 'NoteScreen'>;

/** Writes a new note for today, or changes or deletes the one with the given id. */
export function NoteScreen({ route, navigation }: NoteScreenProps) {
  // Fixed at mount: a note that is begun before midnight stays on that day.
  const [day] = useState(() => localDate());
  const editor = (note?: NoteLog) => <NoteEditor stored={note} onDone={navigation.goBack} />;
  return (
    <DayQuestion title="routines.notesTracker.title">
      <Loaded query={useGetNotesLogById(route.params?.noteId, day)} empty={editor()}>
        {editor}
      </Loaded>
    </DayQuestion>
  );
}

const longestNote = 3000;

interface Draft {
  text: string;
  /** The stored note when the draft was begun: if another phone has changed it since, the draft is outdated. */
  before?: string;
}

function NoteEditor({ stored, onDone }: { stored?: NoteLog; onDone: () => void }) {
  const t = useTranslate();
  const today = useToday();
  const day = stored?.log_date ?? today;
  const save = useManageNotesLog(day);
  const remove = useDeleteNotesLog(day);
  const draft = `dailyNote-${stored?.id ?? 'new'}`;
  const [note, setNote] = useState(() => {
    const { text, before } = readDraft<Draft>(draft);
    return (before === stored?.note ? text : undefined) ?? stored?.note ?? '';
  });
  const { height } = useScreenMetrics();
  const write = (text: string) => {
    setNote(text);
    changeDraft<Draft>(draft, { text, before: stored?.note });
  };
  const leave = () => {
    dropDraft(draft);
    onDone();
  };
  return (
    <>
      <TextField
        multiline
        bg="$backgroundDefaultLight"
        autoFocus={!stored}
        hasCounter
        maxLength={longestNote}
        aria-label={t('routines.notesTracker.placeholder')}
        value={note}
        onChangeText={write}
        style={{ minHeight: 100, maxHeight: height / 2.9 }}
      />
      <SaveDeleteButton
        noteExists={stored !== undefined}
        saveFn={() => {
          if (note !== stored?.note) save.mutate({ id: stored?.id, note });
          leave();
        }}
        deleteFn={() => {
          if (stored) remove.mutate(stored.id);
          leave();
        }}
      />
    </>
  );
}
