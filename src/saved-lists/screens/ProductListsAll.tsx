import { useMemo } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { ActionBar } from '@/design-system/page/ActionBar';
import { Page } from '@/design-system/page/Page';
import { PagedList } from '@/design-system/page/PagedList';
import { useDisclose } from '@/design-system/dialogs/useDisclose';
import { Button } from '@/design-system/kit/Button';
import { StateScreen } from '@/design-system/loading/StateScreen';
import { ProductSkeleton } from '@/design-system/skeletons/lists';
import { AddListModal } from '@/saved-products/AddListModal';
import { ownLists, OwnListRow } from '@/saved-products/OwnListRow';
import { useGetSavedLists, useGetSavedProductCountPerList } from '@/saved-products/queries';

/** The user's own lists. */
export function ProductListsAll() {
  const t = useTranslate();
  const lists = useGetSavedLists();
  const counts = useGetSavedProductCountPerList();
  const newList = useDisclose();
  const own = useMemo(() => lists.data && ownLists(lists.data), [lists.data]);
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
        renderRow={(list) => <OwnListRow list={list} count={counts[list.listName]} />}
        skeleton={<ProductSkeleton />}
        empty={<StateScreen title={t('profileSections.noLists')} />}
      />
      <AddListModal isOpen={newList.isOpen} onClose={newList.onClose} />
    </Page>
  );
}
