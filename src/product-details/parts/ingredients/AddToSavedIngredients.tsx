import { useState } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { changeProfileList } from '@/account/changeProfileList';
import type { IngredientList } from '@/account/unsentAnswers';
import { useUserDetailsIngredients } from '@/account/userHooks';
import { ActionBar } from '@/design-system/page/ActionBar';
import { Button } from '@/design-system/kit/Button';

/** Buttons that add an ingredient to the user's avoided or preferred ones, or remove it. */
export const AddToSavedIngredients = ({ ingredient }: { ingredient: string }) => (
  <ActionBar>
    <ListButton list="blacklisted" ingredient={ingredient} />
    <ListButton list="whitelisted" ingredient={ingredient} />
  </ActionBar>
);

const grounds = { blacklisted: '$backgroundDangerHeavy', whitelisted: '$backgroundSuccessHeavy' } as const;

function ListButton({ list, ingredient }: { list: IngredientList; ingredient: string }) {
  const t = useTranslate();
  const names = useUserDetailsIngredients()[list];
  // The optimistic state after a press; cleared once the server has answered the last one.
  const [wish, setWish] = useState<{ isSaved: boolean }>();
  const isSaved = wish?.isSaved ?? names?.includes(ingredient) ?? false;
  const toggle = async () => {
    const latest = { isSaved: !isSaved };
    setWish(latest);
    await changeProfileList(list, { [isSaved ? 'remove' : 'add']: [ingredient] });
    setWish((now) => (now === latest ? undefined : now));
  };
  return (
    <Button
      flex
      {...(isSaved
        ? { bg: grounds[list], icon: 'minus' }
        : { outline: true, bg: '$backgroundDefaultLight', icon: 'plus' })}
      iconSize={14}
      aria-pressed={isSaved}
      label={t(`bottomShelf.${list}${isSaved ? 'Remove' : 'Add'}`)}
      onPress={() => void toggle()}
    />
  );
}
