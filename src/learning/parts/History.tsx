import type { ReactElement, ReactNode } from 'react';

import { formatDateToFull } from '@/language/dates';
import { PagedList, type RowsReading } from '@/design-system/page/PagedList';
import { Page } from '@/design-system/page/Page';
import { SimpleModalFullScreen } from '@/design-system/dialogs/SimpleModalFullScreen';
import { Spinner } from '@/design-system/loading/Spinner';
import { useDisclose } from '@/design-system/dialogs/useDisclose';
import { Button } from '@/design-system/kit/Button';
import { Card } from '@/design-system/kit/Card';
import { StateScreen } from '@/design-system/loading/StateScreen';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';

interface HistoryProps {
  /** The title on the button and above the list. */
  title: string;
  /** Renders the list when it is opened. */
  children: (close: () => void) => ReactNode;
}

/** A button of the dashboard that opens a history. */
export function History({ title, children }: HistoryProps) {
  const { isOpen, onOpen, onClose } = useDisclose();
  return (
    <>
      <HistoryButton label={title} onPress={onOpen} />
      <SimpleModalFullScreen hasPage isOpen={isOpen} onClose={onClose} header={title}>
        <Page hasList>{isOpen && children(onClose)}</Page>
      </SimpleModalFullScreen>
    </>
  );
}

export const HistoryButton = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Button fullWidth size="large" bg="$violet" color="$textPrimary" label={label} onPress={onPress} />
);

interface HistoryRowsProps<Row> {
  query: RowsReading<Row>;
  /** The text to show if the list is empty. */
  empty: string;
  renderRow: (row: Row) => ReactElement;
}

export const HistoryRows = <Row,>({ query, empty, renderRow }: HistoryRowsProps<Row>) => (
  <PagedList
    query={query}
    skeleton={<Spinner size="large" />}
    empty={<StateScreen title={empty} />}
    renderRow={renderRow}
  />
);

/** A card with the logs of one day. */
export const DayCard = ({ date, children }: { date: string; children: ReactNode }) => (
  <Card gap="lg">
    <Text type="text65M" heading={2}>
      {formatDateToFull(date)}
    </Text>
    <View gap="md">{children}</View>
  </Card>
);
