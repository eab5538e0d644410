import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useQuery } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { useIsPregnant } from '@/account/userHooks';
import { useTranslate } from '@/language/useTranslate';
import { ActionBar } from '@/design-system/page/ActionBar';
import { Loaded } from '@/design-system/loading/Loaded';
import { Page } from '@/design-system/page/Page';
import { SimpleModalFullScreen } from '@/design-system/dialogs/SimpleModalFullScreen';
import { tones } from '@/design-system/colors/tones';
import { Button } from '@/design-system/kit/Button';
import { Icon } from '@/design-system/kit/Icon';
import { Text } from '@/design-system/kit/Text';
import { TouchableOpacity } from '@/design-system/kit/TouchableOpacity';
import { View } from '@/design-system/kit/View';
import { uvFilterView, withSynonyms } from '@/product-search/filters/sunscreenFilters';
import type { UvFilterInfo } from '@/server-access/endpoints/products';
import { uvFiltersQuery } from '@/server-access/referenceQueries';
import { setScreen } from '@/server-access/reporting/clicks';

import type { LearningRoutes } from '../routes';
import { filtersToAvoid, splitFilters, sunAnswers, toggleAnswer, type SunAnswer } from '../sunFilters';
import { UVinfoInner } from '../UVinfoInner';

type Props = NativeStackScreenProps<LearningRoutes['ContentStack'], 'SuncareFilters'>;

const nothing: UvFilterInfo[] = [];

/** The sunscreen explorer: finds the UV filters that meet the user's wishes, then products with them. */
export function SuncareFilters({ navigation }: Props) {
  const t = useTranslate();
  useEffect(() => void setScreen('suncareExplorer'), []);
  const query = useQuery(uvFiltersQuery());
  const isPregnant = useIsPregnant();
  const [selected, setSelected] = useState<SunAnswer[]>(isPregnant ? ['pregnant'] : []);
  const [opened, open] = useState<UvFilterInfo>();
  const filters = query.data ?? nothing;
  const { suitable, notSuitable } = splitFilters(filters, selected);
  const search = () =>
    navigation.getParent()?.navigate('HomeStack', {
      screen: 'Searchbar',
      params: {
        autoFocus: false,
        filters: {
          sub_group: ['sun protection', 'day cream spf'],
          include_ingredients: suitable.map(({ name }) => name),
          exclude_ingredients: withSynonyms(filtersToAvoid(filters, selected).map(uvFilterView)),
        },
      },
    });
  return (
    <Page
      isFixed
      footer={
        <ActionBar>
          <Button
            flex
            icon="search"
            label={t('search')}
            // Without suitable UV filters, the search would show all sunscreens.
            disabled={suitable.length === 0}
            onPress={search}
          />
        </ActionBar>
      }
    >
      <Loaded size="screen" query={query}>
        {() => (
          <>
            <View flex row gap="md" paddingH="pagePad">
              <FilterCard title="suitable" filters={suitable} open={open} />
              <FilterCard title="notSuitable" filters={notSuitable} open={open} />
            </View>
            <View row wrap center gap="md" padding="lg">
              {sunAnswers.map((answer) => (
                <Button
                  key={answer}
                  size="xSmall"
                  outline={!selected.includes(answer)}
                  label={t(answer)}
                  aria-pressed={selected.includes(answer)}
                  onPress={() => setSelected(toggleAnswer(selected, answer))}
                />
              ))}
            </View>
          </>
        )}
      </Loaded>
      <SimpleModalFullScreen
        isOpen={!!opened}
        onClose={() => open(undefined)}
        header={opened?.name.toUpperCase()}
      >
        <View padding="pagePad">{opened && <UVinfoInner data={opened as never} />}</View>
      </SimpleModalFullScreen>
    </Page>
  );
}

interface FilterCardProps {
  title: 'suitable' | 'notSuitable';
  filters: readonly UvFilterInfo[];
  open: (filter: UvFilterInfo) => void;
}

function FilterCard({ title, filters, open }: FilterCardProps) {
  const t = useTranslate();
  const isGood = title === 'suitable';
  // An empty card has no colour, because there is nothing to recommend or to warn about.
  const { ground, text } =
    filters.length === 0
      ? ({ ground: '$overlayCard', text: '$textNeutralHeavy' } as const)
      : tones[isGood ? 'success' : 'danger'];
  return (
    <View flex hidden br="br40" bg={ground}>
      {/* The title has a box of its own, or flexbox would shrink it for the list below, and `scale` its letters. */}
      <View paddingH="xs" paddingV="lg" style={{ flexShrink: 0 }}>
        <Text scale center type="text90M" color={text} on={ground} heading={2}>
          {t(`spfInteractive.${title}`, { count: filters.length })}
        </Text>
      </View>
      <ScrollView tabIndex={0} contentContainerStyle={styles.names}>
        {filters.map((filter) => (
          <TouchableOpacity
            key={filter.id}
            row
            centerV
            gap="sm"
            br="br30"
            bg="$backgroundDefaultLight"
            paddingH="md"
            onPress={() => open(filter)}
            style={styles.name}
          >
            <Icon
              group="icons.filled"
              name={isGood ? 'success' : 'close'}
              size={18}
              color={isGood ? '$iconSuccess' : '$backgroundNeutralIdle'}
            />
            <Text flex type="text90R" numberOfLines={1} color={isGood ? '$textDefault' : '$textNeutral'}>
              {filter.name}
            </Text>
          </TouchableOpacity>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  names: { gap: 6, padding: 6 },
  name: { minHeight: 36 },
});
