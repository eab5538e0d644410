import { useState, type ReactNode } from 'react';
import { FlatList } from 'react-native';

import { useTranslate } from '@/language/useTranslate';
import { readNow, type Reading } from '@/server-access/reading';

import { useGetBackgroundColor } from '../colors/useGetBackgroundColor';
import { Loaded } from '../loading/Loaded';
import { Button } from '../kit/Button';
import { Icon } from '../kit/Icon';
import { LoaderScreen } from '../loading/LoaderScreen';
import { Modal } from '../overlays/Modal';
import { Sheet } from '../overlays/Sheet';
import { Text } from '../kit/Text';
import { TouchableOpacity } from '../kit/TouchableOpacity';
import { View } from '../kit/View';
import { CheckMark } from './Checkbox';
import { carriedOver, matching, toggled, type PickerItem, type PickerRowState } from './pickerSelection';
import { TextField } from './TextField';

export interface PickerListProps<Value extends string | number> {
  isOpen: boolean;
  onClose: () => void;
  title?: string;
  items: readonly PickerItem<Value>[];
  isMultiple: boolean;
  selection: readonly Value[];
  onDone: (values: Value[]) => void;
  /** Placeholder of a field that filters the items by their labels. */
  search?: string;
  /** Content above the items; a function is given the current selection. */
  header?: ReactNode | ((selection: readonly Value[]) => ReactNode);
  /** The query behind the items. Until it has data, "Done" is disabled: saving would drop what was chosen before. */
  query?: Reading<unknown>;
  /** Label of the button that saves the selection; by default "Done". */
  doneLabel?: string;
  isDoneDisabled?: boolean | ((selection: readonly Value[]) => boolean);
  /** How many items stay chosen at least: a press that would leave fewer changes nothing. */
  fewest?: number;
  /** A sheet instead of a whole screen, for a few items. */
  isSheet?: boolean;
  renderItem?: (item: PickerItem<Value>, state: PickerRowState) => ReactNode;
  /** Called at every press on an item, before "Done". */
  onPressItem?: (item: PickerItem<Value>, selection: readonly Value[]) => void;
}

/** The open list of a picker; also on its own, for a caller that opens it by other means. */
export function PickerList<Value extends string | number>(props: PickerListProps<Value>) {
  const { isOpen, onClose, title, isSheet } = props;
  const query = props.query && readNow(props.query);
  const ground = useGetBackgroundColor();
  return isSheet ? (
    <Sheet isFixed {...{ isOpen, onClose, title }}>
      <Choices {...props} query={query} />
    </Sheet>
  ) : (
    <Modal hasTopBar useSafeArea bg={ground} {...{ isOpen, onClose, title }}>
      <Choices {...props} query={query} />
    </Modal>
  );
}

// Mounted with each opening, so that a selection that was left without "Done" is discarded.
function Choices<Value extends string | number>({
  items,
  isMultiple,
  selection,
  onDone,
  search,
  header,
  query,
  doneLabel,
  isDoneDisabled,
  fewest = 0,
  isSheet,
  renderItem,
  onPressItem,
}: PickerListProps<Value>) {
  const t = useTranslate();
  const [chosen, setChosen] = useState(selection);
  // The selection can change while the list is open, with a late answer of the server for instance.
  const [given, setGiven] = useState(selection);
  if (given.join() !== selection.join()) {
    setGiven(selection);
    setChosen(carriedOver(chosen, given, selection));
  }
  const [words, setWords] = useState('');

  const press = (item: PickerItem<Value>) => {
    const next = isMultiple ? toggled(chosen, item.value) : [item.value];
    if (next.length >= fewest) setChosen(next);
    onPressItem?.(item, next);
    if (!isMultiple) onDone(next);
  };

  const row = (item: PickerItem<Value>) => {
    const state: PickerRowState = {
      isSelected: chosen.includes(item.value),
      isItemDisabled: !!item.isDisabled,
    };
    return (
      <TouchableOpacity
        role={isMultiple ? 'checkbox' : 'radio'}
        aria-checked={state.isSelected}
        aria-label={item.label}
        aria-disabled={state.isItemDisabled}
        disabled={state.isItemDisabled}
        onPress={() => press(item)}
        row
        centerV
        gap="lg"
        style={{ minHeight: 48, opacity: state.isItemDisabled ? 0.4 : 1 }}
      >
        <View flex>
          {item.renderItem?.(state) ?? renderItem?.(item, state) ?? (
            <Text
              type={state.isSelected ? 'text70M' : 'text70R'}
              color={state.isSelected ? '$textPrimary' : undefined}
              paddingV="lg"
            >
              {item.label}
            </Text>
          )}
        </View>
        {(isMultiple || state.isSelected) && <CheckMark isChecked={state.isSelected} />}
      </TouchableOpacity>
    );
  };

  const rows = (
    <FlatList
      data={matching(items, words)}
      keyExtractor={({ value }) => String(value)}
      renderItem={({ item }) => row(item)}
      ListEmptyComponent={
        words ? (
          <Text center color="$textNeutral" paddingV="lg">
            {t('nothingToShow')}
          </Text>
        ) : null
      }
      initialNumToRender={20}
      keyboardShouldPersistTaps="handled"
      role={isMultiple ? 'group' : 'radiogroup'}
    />
  );
  const isUnsavable = typeof isDoneDisabled === 'function' ? isDoneDisabled(chosen) : isDoneDisabled;

  return (
    <View
      flex={!isSheet}
      shrink
      paddingH="pagePad"
      paddingB={isSheet ? 'lg' : undefined}
      gap="md"
      style={{ minHeight: 0 }}
    >
      {!!search && (
        <TextField
          value={words}
          onChangeText={setWords}
          placeholder={search}
          hasClearButton
          bg={isSheet ? undefined : '$backgroundDefaultLight'}
          returnKeyType="search"
          leading={<Icon name="search" />}
        />
      )}
      {typeof header === 'function' ? header(chosen) : header}
      {query ? (
        <Loaded query={query} skeleton={<Loading />}>
          {() => rows}
        </Loaded>
      ) : (
        rows
      )}
      {isMultiple && (
        <Button
          marginV="lg"
          label={doneLabel ?? t('done')}
          disabled={isUnsavable || (query && query.data === undefined)}
          onPress={() => onDone([...chosen])}
        />
      )}
    </View>
  );
}

const Loading = () => (
  <View style={{ minHeight: 120 }}>
    <LoaderScreen />
  </View>
);
