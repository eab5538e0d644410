import { useNavigation } from '@react-navigation/native';
import { memo } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { StateScreen } from '@/design-system/loading/StateScreen';

interface EmptyListTexts {
  title?: string;
  body?: string;
  /** The screen of the explore stack on which the user can fill the list. */
  extraPayload?: 'ReviewProduct' | 'AddProductToDB' | 'IngredientAnalyzer' | null;
}

interface EmptyCustomListProps {
  type:
    | 'customList'
    | 'reviewList'
    | 'submittedList'
    | 'pendingList'
    | 'scanList'
    | 'storeModeList'
    | 'searchList'
    | 'compatibilityList';
}

/** In place of a list's rows: why there are none, and what to do next. */
export const EmptyCustomList = memo(function EmptyCustomList({ type }: EmptyCustomListProps) {
  const t = useTranslate();
  const navigation = useNavigation();
  const { title, body, extraPayload } = t<EmptyListTexts>(`emptyLists.${type}`, { returnObjects: true });
  return (
    <StateScreen
      picture="emptyProduct"
      title={title}
      subtitle={body}
      buttonLabel={extraPayload ? t('emptyLists.cta') : undefined}
      onPress={() =>
        extraPayload && navigation.navigate('ExploreStack', { screen: extraPayload, params: {} })
      }
    />
  );
});
