import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import { useCallback, type ReactElement, type ReactNode, type Ref } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { pageWidth } from '@/platform/device/screen';
import { dataOf, type Reading } from '@/server-access/reading';
import { useDebounce } from '@/platform/clock/useDebounce';

import { Button } from '../kit/Button';
import { PullToRefresh } from '../loading/PullToRefresh';
import { View } from '../kit/View';
import { Loaded } from '../loading/Loaded';
import { LoadFailure } from '../loading/LoadFailure';
import { Spinner } from '../loading/Spinner';
import { useRefresh } from '../loading/useRefresh';
import { EmptySpace } from './EmptySpace';
import { _renderFooterLogicSearch, FooterSearching } from './listFooters';

/** Rows of `useQuery`, or of `useInfiniteQuery` with `select: allRows`. */
export interface RowsReading<Row> extends Reading<readonly Row[]> {
  isFetching: boolean;
  hasNextPage?: boolean;
  isFetchingNextPage?: boolean;
  isFetchNextPageError?: boolean;
  fetchNextPage?: () => Promise<unknown>;
}

interface PagedListProps<Row> extends Pick<
  FlashListProps<Row>,
  'extraData' | 'getItemType' | 'onScroll' | 'ItemSeparatorComponent' | 'keyboardShouldPersistTaps'
> {
  ref?: Ref<FlashListRef<Row>>;
  query: RowsReading<Row>;
  /**
   * Draws a row without margins: the list keeps its rows apart. Best a function that stays the same, so that only new
   * rows are drawn.
   */
  renderRow: (row: Row, index: number) => ReactElement;
  /** Gives the React key of a row; by default its `id`. */
  keyOf?: (row: Row, index: number) => string;
  skeleton: ReactNode;
  /** In place of the rows when there are none: what to do next. Without it a text of `source` is shown. */
  empty?: ReactNode;
  /** Stands above the rows and scrolls with them; stays when there are none. */
  header?: ReactNode;
  /** Stands below the rows and scrolls with them. */
  footer?: ReactNode;
  /** Name of the texts below the last row, such as "products" for `footers.products`. */
  source?: string;
  /** How far a floating header covers the list. */
  topOffset?: number;
}

const column = { width: '100%', maxWidth: pageWidth, alignSelf: 'center' } as const;
/** By default FlashList keeps the visible rows in place, which leaves a new first row out of sight above them. */
const showsNewRows = { disabled: true };
const keyOfRecord = (row: unknown) => String((row as { id: unknown }).id);

interface ListRowProps<Row> extends Pick<PagedListProps<Row>, 'renderRow'> {
  item: Row;
  index: number;
}

function ListRow<Row>({ item, index, renderRow }: ListRowProps<Row>) {
  // Subscribes the row to the language: its dates depend on it, but FlashList re-renders no row whose data are the
  // same.
  useTranslate();
  return (
    <View paddingH="pagePad" paddingB="md" style={column}>
      {renderRow(item, index)}
    </View>
  );
}

/** An endless list: it loads the next page on the way down, and reloads when it is pulled down at its top. */
export function PagedList<Row>({
  query,
  renderRow,
  keyOf = keyOfRecord,
  skeleton,
  empty,
  header,
  footer,
  source,
  topOffset = 0,
  ...list
}: PagedListProps<Row>) {
  const rows = dataOf(query);
  const { isFetching, hasNextPage, isFetchNextPageError, fetchNextPage } = query;
  const { hasFailed: hasRefreshFailed, ...refresh } = useRefresh(query);
  const isOutdated = !!query.isPlaceholderData && !!rows;
  const isWaiting = isOutdated && isFetching;
  // Delays the loading state, so that it doesn't flash for quick answers.
  const hasWaited = useDebounce(isWaiting, 400);
  const renderItem = useCallback(
    ({ item, index }: { item: Row; index: number }) => (
      <ListRow item={item} index={index} renderRow={renderRow} />
    ),
    [renderRow],
  );
  const loadMore = () => {
    if (hasNextPage && !isFetching && !isFetchNextPageError) void fetchNextPage?.();
  };

  return (
    <PullToRefresh {...refresh} topOffset={topOffset}>
      {(refreshControl) => (
        <View flex aria-busy={isFetching}>
          <View flex style={{ opacity: isOutdated ? 0.5 : 1 }}>
            <FlashList
              tabIndex={0}
              maintainVisibleContentPosition={showsNewRows}
              {...list}
              data={rows}
              renderItem={renderItem}
              keyExtractor={keyOf}
              refreshControl={refreshControl}
              onEndReached={loadMore}
              onEndReachedThreshold={0.5}
              contentContainerStyle={{ paddingTop: topOffset }}
              ListHeaderComponent={
                <View style={column}>
                  {header}
                  {hasRefreshFailed && !!rows && (
                    <View padding="pagePad">
                      <LoadFailure size="section" onRetry={refresh.onRefresh} />
                    </View>
                  )}
                </View>
              }
              ListEmptyComponent={
                <View style={column}>
                  <Loaded size="screen" query={query} skeleton={skeleton} empty={empty}>
                    {() => null}
                  </Loaded>
                </View>
              }
              ListFooterComponent={
                <View style={column}>
                  {!!rows && (rows.length > 0 || !empty) && (
                    <ListEnd query={query} size={rows.length} source={source} />
                  )}
                  {!!rows && footer}
                  <EmptySpace useSafeArea />
                </View>
              }
            />
          </View>
          {isWaiting && hasWaited && (
            <View fill center pointerEvents="none">
              <Spinner size="large" />
            </View>
          )}
        </View>
      )}
    </PullToRefresh>
  );
}

interface ListEndProps {
  query: RowsReading<unknown>;
  size: number;
  source?: string;
}

function ListEnd({ query, size, source }: ListEndProps) {
  const t = useTranslate();
  const { failureReason, isFetchingNextPage, isFetchNextPageError, fetchNextPage } = query;
  if (isFetchNextPageError || (isFetchingNextPage && failureReason)) {
    return <Button ghost icon="refresh" label={t('tryAgain')} onPress={() => void fetchNextPage?.()} />;
  }
  if (isFetchingNextPage) return <FooterSearching />;
  return source && !query.hasNextPage ? _renderFooterLogicSearch({ size, source }) : null;
}
