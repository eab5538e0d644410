import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useQuery } from '@tanstack/react-query';
import { useEffect, useMemo, useState } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { useHeaderSettings } from '@/routing/headerOptions';
import { ActionBar } from '@/design-system/page/ActionBar';
import { InputModal } from '@/design-system/dialogs/InputModal';
import { Loaded } from '@/design-system/loading/Loaded';
import { LoaderScreenComponent } from '@/design-system/loading/LoaderScreenComponent';
import { Page } from '@/design-system/page/Page';
import { StateScreenAction } from '@/design-system/loading/StateScreenAction';
import { useDisclose } from '@/design-system/dialogs/useDisclose';
import { Button } from '@/design-system/kit/Button';
import { showSuccess } from '@/server-access/toasts/toasts';
import { useHasPassed } from '@/platform/clock/useHasPassed';

import { CompareProvider, useCompareContext } from '../compareContext';
import { comparedItemsQuery, comparedListQuery } from '../comparedLists';
import { createCompareStore, idsOf, isOwn, recordsOf } from '../compareStore';
import { HeaderButtonRight } from '../parts/comparison/HeaderButtonRight';
import { InnerTable } from '../parts/comparison/InnerTable';
import { SearchBoxModal } from '../parts/comparison/SearchBoxModal';
import type { CompareRoutes } from '../routes';
import { words } from '../words';

type Props = NativeStackScreenProps<CompareRoutes['ExploreStack'], 'Compare'>;

/** Products side by side; a link brings the saved comparison that it names. */
export function Compare({ navigation, route: { params = {} } }: Props) {
  // Only the first parameters are read. Later ones keep the user's changes in the address, for a reload.
  const [{ products, product_scans, slug, compared }] = useState(params);
  const { filters } = params;
  const isGiven = products !== undefined || product_scans !== undefined;
  const list = useQuery({ ...comparedListQuery(slug ?? ''), enabled: !isGiven && slug !== undefined });
  const hasIds = !isGiven && typeof compared === 'object' && compared !== null;
  const named = useQuery({ ...comparedItemsQuery(compared), enabled: hasIds });
  const items = useMemo(() => recordsOf({ products, product_scans }), [products, product_scans]);

  // How long the loader is shown. With many products it takes a while to judge them all.
  const duration = 50 * items.length;
  const isOver = useHasPassed(duration) || items.length === 0;
  const loader = <LoaderScreenComponent loading duration={Math.max(duration, 1000)} mKey="compareList" />;
  if (!isOver) return loader;

  const { id, listName } = params;
  const comparison = (start: Parameters<typeof createCompareStore>[0], isGone = false) => (
    <CompareProvider isGlance={filters !== undefined} createStore={() => createCompareStore(start)}>
      <Comparison navigation={navigation} params={params} isGone={isGone} />
    </CompareProvider>
  );
  if (hasIds) {
    return (
      <Loaded size="screen" query={named} skeleton={loader}>
        {(found) => comparison({ items: recordsOf(found) })}
      </Loaded>
    );
  }
  if (isGiven || slug === undefined) {
    const { owner, dynamicLink } = params;
    return comparison({ items, list: id && listName ? { id, listName, owner, dynamicLink } : null });
  }
  return (
    <Loaded size="screen" query={list} skeleton={loader} empty={comparison({ isByLink: true }, true)}>
      {(found) => comparison({ items: recordsOf(found), list: found, isByLink: true })}
    </Loaded>
  );
}

interface ComparisonProps extends Pick<Props, 'navigation'> {
  params: NonNullable<Props['route']['params']>;
  /** Whether the link leads to a comparison that nobody has any more. */
  isGone: boolean;
}

function Comparison({ navigation, params, isGone }: ComparisonProps) {
  const t = useTranslate();
  const { filters, hideActions = false } = params;
  const isWhole = filters === undefined;
  const { items, list, isByLink, isSaving, saveListName } = useCompareContext((state) => state);
  useEffect(() => {
    if (!isWhole) return;
    const compared = list || items.length === 0 ? undefined : idsOf(items);
    navigation.setParams(list?.slug ? { slug: list.slug, compared } : { compared });
  }, [isWhole, items, list, navigation]);
  const naming = useDisclose();
  const { onToggle } = naming;

  const header = useMemo(
    () => ({
      title: list?.listName ?? t('compareScreen.compare'),
      headerRight: () => !hideActions && <HeaderButtonRight list={list} edit={onToggle} />,
    }),
    [list, hideActions, onToggle, t],
  );
  useHeaderSettings(isWhole ? header : plainHeader, navigation);

  const isKept = list !== null && (isOwn(list) || !isByLink);
  const canSave = items.length >= 2 && !isKept;
  const save = async (name: string) => {
    naming.onClose();
    if (await saveListName(name)) showSuccess(t('done'));
  };
  return (
    <Page
      isFixed
      footer={
        isWhole &&
        !hideActions && (
          <ActionBar>
            <SearchBoxModal isSecond={canSave} />
            {canSave && <Button flex label={t('save')} busy={isSaving} onPress={naming.onOpen} />}
          </ActionBar>
        )
      }
    >
      {items.length > 0 ? (
        <InnerTable aspect={filters?.type} />
      ) : (
        <StateScreenAction
          asset="emptyProducts"
          title={t('compareScreen.start')}
          subtitle={isGone ? t(words.comparisonGone) : undefined}
        />
      )}
      <InputModal
        key={list?.id}
        isRequired
        isOpen={naming.isOpen}
        onClose={naming.onClose}
        onSave={(name) => void save(name)}
        form={`comparison-${list?.id ?? JSON.stringify(idsOf(items))}`}
        header={t('name')}
        note={t(words.othersSeeName)}
        initInput={list?.listName}
      />
    </Page>
  );
}

const plainHeader = {};
