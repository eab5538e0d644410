import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { FlashList } from '@shopify/flash-list';
import { useCallback, useMemo, useState } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { useUserDetailsIngredients } from '@/account/userHooks';
import { EmptySpace } from '@/design-system/page/EmptySpace';
import { Page } from '@/design-system/page/Page';
import { StateScreen } from '@/design-system/loading/StateScreen';
import { View } from '@/design-system/kit/View';
import { pageWidth } from '@/platform/device/screen';

import {
  type IngredientFilter,
  type IngredientRow,
  ingredientRows,
  readFilter,
  visibleRows,
} from '../ingredientRows';
import { IngredientCard } from '../parts/ingredients/IngredientCard';
import { IngredientModal } from '../parts/ingredients/IngredientModal';
import { IngredientsHeader } from '../parts/ingredients/IngredientsHeader';
import type { DetailsRoutes } from '../routes';

type IngredientsScreenProps = NativeStackScreenProps<DetailsRoutes['ExploreStack'], 'IngredientsScreen'>;

const column = { width: '100%', maxWidth: pageWidth, alignSelf: 'center' } as const;

/** A product's ingredients in the order of the label; each opens the facts about it. */
export function IngredientsScreen({ navigation, route }: IngredientsScreenProps) {
  const t = useTranslate();
  const { params } = route;
  const saved = useUserDetailsIngredients();
  const rows = useMemo(() => ingredientRows(params ?? {}, saved), [params, saved]);
  const [filter, setFilter] = useState(() => readFilter(params?.initial_filter));
  const [isAlphabetical, setAlphabetical] = useState(false);
  const [selected, setSelected] = useState<IngredientRow>();
  const [isOpen, setOpen] = useState(false);
  const open = useCallback((row: IngredientRow) => {
    setSelected(row);
    setOpen(true);
  }, []);
  const renderRow = useCallback(
    ({ item }: { item: IngredientRow }) => (
      <View paddingH="pagePad" paddingB={10} style={column}>
        <IngredientCard item={item} onPress={open} />
      </View>
    ),
    [open],
  );
  const visible = useMemo(
    () => rows && visibleRows(rows, filter, isAlphabetical),
    [rows, filter, isAlphabetical],
  );

  if (!rows?.length || !visible) {
    return <StateScreen title={t('modals.noIngs')} buttonLabel={t('goBack')} onPress={navigation.goBack} />;
  }
  const toggleFilter = (wanted: IngredientFilter) => setFilter(wanted === filter ? null : wanted);
  return (
    <Page hasList>
      <FlashList
        data={visible}
        renderItem={renderRow}
        keyExtractor={({ ingredient, position }) => `${ingredient}${position}`}
        ListHeaderComponent={
          params.qualities && (
            <View paddingH="pagePad" style={column}>
              <IngredientsHeader
                qualities={params.qualities}
                filter={filter}
                onToggleFilter={toggleFilter}
                isAlphabetical={isAlphabetical}
                onToggleSort={() => setAlphabetical(!isAlphabetical)}
              />
            </View>
          )
        }
        ListFooterComponent={<EmptySpace useSafeArea />}
      />
      {selected && (
        <IngredientModal
          isOpen={isOpen}
          onClose={() => setOpen(false)}
          selectedIngredientData={{ queryName: selected.queryName, displayName: selected.ingredient }}
        />
      )}
    </Page>
  );
}
