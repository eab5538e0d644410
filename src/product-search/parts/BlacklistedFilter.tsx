import { useTranslate } from '@/language/useTranslate';
import { useUserDetailsIngredients } from '@/account/userHooks';
import { Picker } from '@/design-system/fields/Picker';

import { PickerInput } from '../pickers/PickerInput';
import { searchbarStore } from '../searchbarStore';

/** Whether products with the ingredients that the user avoids are left out. */
export function BlacklistedFilter() {
  const t = useTranslate();
  const isOn = searchbarStore(({ filters }) => filters.blacklisted);
  const { blacklisted: avoided } = useUserDetailsIngredients();
  const choose = (answer: string) => {
    const { filters, setValues } = searchbarStore.getState();
    const others = filters.exclude_ingredients;
    setValues(
      answer === 'yes'
        ? { exclude_ingredients: [...others, ...avoided], blacklisted: true }
        : { exclude_ingredients: others.filter((name) => !avoided.includes(name)), blacklisted: false },
    );
  };
  return (
    <Picker
      isSheet
      title={t('blacklisted')}
      value={isOn ? 'yes' : 'no'}
      onChange={choose}
      items={[
        { value: 'yes', label: t('yes') },
        { value: 'no', label: t('no') },
      ]}
      renderInput={({ open }) => (
        <PickerInput title={t('blacklisted')} selectionCount={isOn ? 1 : 0} onPress={open} />
      )}
    />
  );
}
