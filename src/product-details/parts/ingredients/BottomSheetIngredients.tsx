import { ScrollView } from 'react-native';

import type { Translate } from '@/language/t';
import { useTranslate } from '@/language/useTranslate';
import { Loaded } from '@/design-system/loading/Loaded';
import { SimpleModalNoScrollNoHeaderAdjustable } from '@/design-system/dialogs/SimpleModalNoScrollNoHeaderAdjustable';
import { TextBold } from '@/design-system/texts/TextBold';
import { Text } from '@/design-system/kit/Text';

import { useDetailsRequest } from '../../detailsRequest';
import type { ExplanationGroup, SheetSubject } from '../../resultsStore';
import { useGetScoreExplanation, useIsOpenIngredientDialog } from '../../selectors';
import { useLastSubject } from '../../useLastSubject';

/** A sheet with the ingredients that decide a goal, a lifestyle choice or a warning. */
export function BottomSheetIngredients() {
  const t = useTranslate();
  const { isOpen, onClose, dimensions } = useIsOpenIngredientDialog();
  const subject = useLastSubject(isOpen, dimensions);
  const title = titleOf(subject, t);
  return (
    <SimpleModalNoScrollNoHeaderAdjustable isOpen={isOpen} onClose={onClose} label={title}>
      <ScrollView tabIndex={0} style={{ flexGrow: 0 }} contentContainerStyle={{ padding: 12, gap: 12 }}>
        <Text type="text60M" center color="$textPrimary" heading={2}>
          {title}
        </Text>
        <NamedIngredients subject={subject} />
      </ScrollView>
    </SimpleModalNoScrollNoHeaderAdjustable>
  );
}

const titleOf = ([group, key]: SheetSubject, t: Translate) =>
  group === 'routineGoals' ? t(`routineGoals.${key}.goal_short`) : t(`ingredientDialogs.${key}`);

function NamedIngredients({ subject: [group, key] }: { subject: SheetSubject }) {
  const t = useTranslate();
  const { request, isUnknown } = useDetailsRequest();
  const list = useGetScoreExplanation(group as ExplanationGroup, key ?? '');
  const names = Array.isArray(list) ? list : [];
  const isGoal = group === 'routineGoals';
  // While the analysis loads, "no ingredients" would be a false all-clear.
  if (isUnknown && !isGoal) return <Loaded query={request}>{() => null}</Loaded>;

  const ingredients = `**${names.join(', ')}**`;
  const body = () => {
    if (key === 'tag_cruelty_free_ingredients') return t('slide1.cf');
    if (names.length === 0) return t('modals.noIngs');
    return isGoal ? t(`routineGoals.${key}.how`, { ingredients }) : ingredients;
  };
  return (
    <>
      <TextBold
        textAlign="center"
        lineHeight={22}
        boldColor={isGoal ? '$textPrimary' : '$textDanger'}
        text={body()}
      />
      {names.length > 0 && !isGoal && (
        <TextBold
          thinBold
          textAlign="center"
          lineHeight={22}
          text={t(`ingredientDialogs.${key}_explanation`)}
        />
      )}
    </>
  );
}
