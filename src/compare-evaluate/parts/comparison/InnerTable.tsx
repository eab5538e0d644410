import { useNavigation } from '@react-navigation/native';
import { useMemo } from 'react';

import { useTranslate } from '@/language/useTranslate';
import {
  useGetUserRoutineGoals,
  useUserDetails,
  useUserDetailsIngredients,
  useUserLifestyleChoices,
} from '@/account/userHooks';
import { Thumbnail } from '@/design-system/pictures/Thumbnail';
import { Button } from '@/design-system/kit/Button';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { WarningMark } from '@/product-cards/WarningMark';
import { isSerious } from '@/product-knowledge/productWarning';

import { useCompareContext, useComparedItems } from '../../compareContext';
import type { ComparedItem } from '../../comparedItem';
import { type ComparedRow, type ComparisonAspect, comparisonSections } from '../../comparisonSections';
import { ComparisonTable } from '../ComparisonTable';
import { ComparisonTableRow } from '../ComparisonTableRow';
import { ComparisonTableSection } from '../ComparisonTableSection';
import { PositiveOrNegativeIcon } from './PositiveOrNegativeIcon';

interface Cell {
  item: ComparedItem;
}

const picture = ({ item }: Cell) => <Thumbnail source={item.image_thumbnail_link} width={50} />;

const isOut = ({ warning }: ComparedItem) => isSerious(warning);

const warningCell = ({ item }: Cell) => <WarningMark center product={item} />;

const verdictCell =
  (verdict: NonNullable<ComparedRow['verdict']>) =>
  ({ item }: Cell) => <PositiveOrNegativeIcon verdict={verdict(item)} />;

/** Removes the column's product, or opens it. */
function ActionCell({ item }: Cell) {
  const t = useTranslate();
  const navigation = useNavigation();
  const removeProduct = useCompareContext((state) => state.removeProduct);
  const open = () =>
    navigation.navigate('ExploreStack', {
      screen: 'ProductDetails',
      params: { item, mode: item.isScan ? 'scan' : 'db' },
    });
  return (
    <View row gap="sm">
      <Button
        size="small"
        bg="$red"
        color="$textDanger"
        icon="delete"
        iconSize={16}
        aria-label={`${t('remove')}: ${item.name}`}
        onPress={() => removeProduct(item)}
      />
      <Button
        size="small"
        bg="$backgroundGeneralLight"
        color="$textGeneral"
        icon="arrow_up"
        iconSize={18}
        aria-label={`${t('seeDetails')}: ${item.name}`}
        onPress={open}
      />
    </View>
  );
}

const actions = (cell: Cell) => <ActionCell {...cell} />;

interface InnerTableProps {
  /** Shows only the rows about this subject. */
  aspect?: ComparisonAspect;
}

/** The products side by side. */
export function InnerTable({ aspect }: InnerTableProps) {
  const t = useTranslate();
  const items = useComparedItems();
  const { skinType, skinConcerns } = useUserDetails();
  const { must_have_goals_results: mustHaveGoals } = useGetUserRoutineGoals();
  const lifestyleChoices = useUserLifestyleChoices();
  const { blacklisted, whitelisted } = useUserDetailsIngredients();
  const sections = useMemo(
    () =>
      comparisonSections(
        items,
        { skinType, skinConcerns, mustHaveGoals, lifestyleChoices, blacklisted, whitelisted },
        t,
      ).filter((section) => !aspect || section.aspect === aspect),
    [items, skinType, skinConcerns, mustHaveGoals, lifestyleChoices, blacklisted, whitelisted, t, aspect],
  );
  return (
    <View flex hidden bg="$backgroundDefaultLight">
      <ComparisonTable flex={1} headerCellWidth={115} cellWidth={100} label={t('navbar.compare')}>
        {!aspect && (
          <ComparisonTableRow
            fixed
            height={44}
            data={items}
            headerCellContent={t('compareScreen.actions')}
            cellContent={actions}
          />
        )}
        <ComparisonTableRow
          fixed
          height={44}
          data={items}
          headerCellContent={t('name')}
          comparing="name"
          numberOfLines={2}
        />
        <ComparisonTableRow height={66} data={items} cellContent={picture} />
        {items.some(({ warning }) => warning) && (
          <ComparisonTableRow height={50} data={items} cellContent={warningCell} />
        )}
        <ComparisonTableRow height={31} data={items} headerCellContent={t('brand')} comparing="brand" />
        {sections.map(({ title, subtitle, rows, empty }, index) =>
          rows.length === 0 && !empty ? null : (
            <ComparisonTableSection key={title ?? subtitle ?? index} title={title} subtitle={subtitle}>
              {rows.length === 0 && (
                <Text padding="lg" center style={{ maxWidth: 360 }}>
                  {empty}
                </Text>
              )}
              {rows.map(({ label, value, verdict, best, color }) => (
                <ComparisonTableRow
                  key={label}
                  height={40}
                  data={items}
                  headerCellContent={label}
                  numberOfLines={2}
                  comparing={value}
                  getBestBy={best}
                  isOut={isOut}
                  cellContent={verdict && verdictCell(verdict)}
                  cellTextStyle={color && items.map((item) => ({ color: color(item) }))}
                />
              ))}
            </ComparisonTableSection>
          ),
        )}
      </ComparisonTable>
    </View>
  );
}
