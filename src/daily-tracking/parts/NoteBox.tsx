import dayjs from 'dayjs';

import { useTranslate } from '@/language/useTranslate';
import { RowScroller } from '@/design-system/page/RowScroller';
import { Loaded } from '@/design-system/loading/Loaded';
import { Button } from '@/design-system/kit/Button';
import { Card } from '@/design-system/kit/Card';
import { Icon } from '@/design-system/kit/Icon';
import { showAlert } from '@/design-system/overlays/showAlert';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import type { NoteLog } from '@/server-access/endpoints/dailyLogs';

import { useGetNotesLogToday } from '../logQueries';
import { RefusedLogs } from './RefusedLogs';
import { TodayCardTransparent } from './TodayCardTransparent';
import type { TodaySectionProps } from './todaySections';

function NoteCard({ note: { id, note, createdAt }, goToNote }: { note: NoteLog; goToNote: GoToNote }) {
  const t = useTranslate();
  // A note without its server id can't be updated: an edit would be saved as a second note.
  const open = () => (id > 0 ? goToNote(id) : showAlert(t('routines.history.wait')));
  return (
    <Card gap="sm" onPress={open} style={{ width: 170 }}>
      <View row centerV spread>
        <Text type="text90R" color="$textNeutral">
          {createdAt ? dayjs(createdAt).format('LT') : t('routines.history.justNow')}
        </Text>
        <Icon name="edit" size={16} />
      </View>
      <Text type="text80R" italic numberOfLines={4}>
        {note}
      </Text>
    </Card>
  );
}

/** Opens the note with this id, or a new one. */
type GoToNote = (id?: number) => void;

export function NoteBox({ today, goToSinglePage, goToNote }: TodaySectionProps & { goToNote: GoToNote }) {
  const t = useTranslate();
  const notes = useGetNotesLogToday(today);
  const invitation = t('routines.notesTracker.placeholder');
  return (
    <TodayCardTransparent title="routines.notesTracker.title" onPressSeeAll={() => goToSinglePage('notes')}>
      <RefusedLogs kind="notes" />
      <Loaded
        query={notes}
        empty={
          <Card center onPress={() => goToNote()} style={{ minHeight: 120 }}>
            <Text type="text60R" italic center color="$textNeutral">
              {invitation}
            </Text>
          </Card>
        }
      >
        {(data) => (
          <>
            <Button
              selfCenter
              size="small"
              icon={{ group: 'icons.filled', name: 'plus' }}
              iconRight
              label={invitation}
              onPress={() => goToNote()}
            />
            <RowScroller isInMargin gap={12} contentContainerStyle={{ paddingBottom: 8 }}>
              {data.map((note, place) => (
                <NoteCard key={`${note.id} ${place}`} note={note} goToNote={goToNote} />
              ))}
            </RowScroller>
          </>
        )}
      </Loaded>
    </TodayCardTransparent>
  );
}
