import { useNavigation } from '@react-navigation/native';
import { useMemo } from 'react';

import { useTranslate } from '@/app-shell/language/useTranslate';
import { ActionBar } from '@/design-system/components/ActionBar';
import { ListRow } from '@/design-system/components/ListRow';
import { Page } from '@/design-system/components/Page';
import { PagedList } from '@/design-system/components/PagedList';
import { useDisclose } from '@/design-system/components/useDisclose';
import { Button } from '@/design-system/kit/Button';
import { Icon } from '@/design-system/kit/Icon';
import { StateScreen } from '@/design-system/kit/StateScreen';
import { ProductSkeleton } from '@/design-system/skeletons/lists';
import { defaultListNames } from '@/product-knowledge/defaultListNames';
import type { SavedList } from '@/server-access/endpoints/savedProducts';
import { simpleClick } from '@/server-access/reporting/clicks';

import { AddListModal } from '../parts/AddListModal';
import { useGetSavedLists, useGetSavedProductCountPerList } from '../queries';

const newestFirst = (one: SavedList, other: SavedList) =>
  (other.createdAt ?? '').localeCompare(one.createdAt ?? '');

/** The user's own lists. */
export function ProductListsAll() {
  const t = useTranslate();
  const navigation = useNavigation();
  const lists = useGetSavedLists();
  const counts = useGetSavedProductCountPerList();
  const newList = useDisclose();
  const own = useMemo(
    () => lists.data?.filter(({ listName }) => !defaultListNames.includes(listName)).sort(newestFirst),
    [lists.data],
  );

  const open = (list: number) => {
    simpleClick('listClick');
    navigation.navigate('ProductListsStack', { screen: 'List', params: { list } });
  };
  return (
    <Page
      hasList
      footer={
        <ActionBar>
          <Button flex icon="plus" label={t('createList')} onPress={newList.onOpen} />
        </ActionBar>
      }
    >
      <PagedList
        query={{ ...lists, data: own }}
        extraData={counts}
        renderRow={({ id, listName, emoji }) => (
          <ListRow
            title={listName}
            subtitle={
              counts[listName] === undefined ? undefined : t('countSaved', { count: counts[listName] })
            }
            emoji={emoji ?? undefined}
            icon="bookmark"
            tone="primary"
            trailing={<Icon name="chev_right" size={20} />}
            onPress={() => open(id)}
          />
        )}
        skeleton={<ProductSkeleton />}
        empty={<StateScreen title={t('profileSections.noLists')} />}
      />
      <AddListModal isOpen={newList.isOpen} onClose={newList.onClose} />
    </Page>
  );
}
