import { useNavigation } from '@react-navigation/native';

import { useTranslate } from '@/language/useTranslate';
import { ActionSheet } from '@/design-system/dialogs/ActionSheet';

interface AddRoutineActionSheetProps {
  isOpen: boolean;
  onClose: () => void;
}

/** Offers the two ways to a new routine: from scratch or from a template. */
export function AddRoutineActionSheet(sheet: AddRoutineActionSheetProps) {
  const t = useTranslate();
  const { navigate } = useNavigation();
  return (
    <ActionSheet
      {...sheet}
      title={t('select')}
      actions={[
        {
          label: t('routines.addFromScratch'),
          icon: 'plus',
          onPress: () => navigate('RoutinesStack', { screen: 'NewRoutine' }),
        },
        {
          label: t('routines.addFromTemplate'),
          icon: 'copy',
          onPress: () => navigate('HomeStack', { screen: 'RoutineTemplatesList' }),
        },
        { label: t('cancel'), icon: 'close' },
      ]}
    />
  );
}
