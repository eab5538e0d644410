import type { Reading } from '@/server-access/reading';

import { ListRow } from '../../cards/ListRow';
import { Loaded } from '../../loading/Loaded';
import { PagedList } from '../../page/PagedList';
import { StateScreen } from '../../loading/StateScreen';
import { Text } from '../../kit/Text';
import { View } from '../../kit/View';
import { ListItemSkeleton } from '../../skeletons/cards';
import { Example } from '../Example';
import type { GalleryPage } from '../GalleryPage';

interface Note {
  id: number;
  title: string;
}

const wait = () => new Promise((resolve) => setTimeout(resolve, 1000));
const reading = (data?: Note[], failureReason: Error | null = null): Reading<Note[]> => ({
  data,
  failureReason,
  refetch: wait,
});
const notes = Array.from({ length: 40 }, (_, index) => ({ id: index + 1, title: `Note ${index + 1}` }));
const states = {
  waiting: reading(),
  failed: reading(undefined, new Error('No answer')),
  empty: reading([]),
  there: reading(notes.slice(0, 2)),
};

const row = ({ title }: Note) => <ListRow icon="edit" title={title} onPress={() => undefined} />;

function ReadingStates() {
  return (
    <>
      {Object.entries(states).map(([name, query]) => (
        <Example key={name} name={`A section: ${name}`}>
          <Loaded query={query} skeleton={<ListItemSkeleton />} empty={<Text center>No notes yet</Text>}>
            {(there) => there.map((note) => <View key={note.id}>{row(note)}</View>)}
          </Loaded>
        </Example>
      ))}
      {Object.entries(states).map(([name, query]) => (
        <Example key={name} name={`A list: ${name}`}>
          <View style={{ height: 420 }}>
            <PagedList
              query={{ ...query, data: name === 'there' ? notes : query.data, isFetching: false }}
              renderRow={row}
              skeleton={<ListItemSkeleton />}
              empty={<StateScreen title="No notes yet" buttonLabel="Write one" onPress={() => undefined} />}
              header={<Text type="text65M">Notes</Text>}
              source="posts"
            />
          </View>
        </Example>
      ))}
    </>
  );
}

export const readingStates: GalleryPage = { title: 'Reading', Examples: ReadingStates };
