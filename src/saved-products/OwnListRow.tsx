import { useNavigation } from '@react-navigation/native';

import { useTranslate } from '@/language/useTranslate';
import { ListRow } from '@/design-system/cards/ListRow';
import { Icon } from '@/design-system/kit/Icon';
import { defaultListNames } from '@/product-knowledge/defaultListNames';
import type { SavedList } from '@/server-access/endpoints/savedProducts';
import { simpleClick } from '@/server-access/reporting/clicks';

const newestFirst = (one: SavedList, other: SavedList) =>
  (other.createdAt ?? '').localeCompare(one.createdAt ?? '');

/** The lists that the user has made, the newest first. */
export const ownLists = (lists: readonly SavedList[]): SavedList[] =>
  lists.filter(({ listName }) => !defaultListNames.includes(listName)).sort(newestFirst);

interface OwnListRowProps {
  list: SavedList;
  /** How many products are on the list; undefined while they load. */
  count: number | undefined;
}

/** A list of the user's own; a press opens it. */
export function OwnListRow({ list: { id, listName, emoji }, count }: OwnListRowProps) {
  const t = useTranslate();
  const navigation = useNavigation();
  const open = () => {
    simpleClick('listClick');
    navigation.navigate('ProductListsStack', { screen: 'List', params: { list: id } });
  };
  return (
    <ListRow
      title={listName}
      subtitle={count === undefined ? undefined : t('countSaved', { count })}
      emoji={emoji ?? undefined}
      icon="bookmark"
      tone="primary"
      trailing={<Icon name="chev_right" size={20} />}
      onPress={open}
    />
  );
}
