import { ScrollView, StyleSheet } from 'react-native';

import { useTranslate } from '@/language/useTranslate';
import { Loaded } from '@/design-system/loading/Loaded';
import { pageWidth } from '@/design-system/page/Page';
import { SimpleModalFullScreen } from '@/design-system/dialogs/SimpleModalFullScreen';
import { Text } from '@/design-system/kit/Text';

import { useIngredientInfo } from '../../queries';
import { words } from '../../words';
import { AddToSavedIngredients } from './AddToSavedIngredients';
import { IngredientFacts } from './IngredientFacts';

interface IngredientModalProps {
  isOpen: boolean;
  onClose: () => void;
  selectedIngredientData: {
    /** The normalized name, used by the server and in the user's lists. */
    queryName: string;
    /** The ingredient's name as printed on the label. */
    displayName: string;
  };
}

/** A dialog with the facts about an ingredient, and the buttons to avoid or prefer it. */
export function IngredientModal({ isOpen, onClose, selectedIngredientData }: IngredientModalProps) {
  const t = useTranslate();
  const { queryName, displayName } = selectedIngredientData;
  const info = useIngredientInfo(queryName);
  return (
    <SimpleModalFullScreen isOpen={isOpen} onClose={onClose} label={displayName} bg="$backgroundGeneralLight">
      <ScrollView tabIndex={0} contentContainerStyle={styles.content}>
        <Text type="text50M" center color="$textPrimary" heading={2}>
          {displayName}
        </Text>
        <Loaded
          query={info}
          empty={
            <Text center color="$textNeutral">
              {t(words.unknownIngredient)}
            </Text>
          }
        >
          {(known) => <IngredientFacts info={known} />}
        </Loaded>
      </ScrollView>
      <AddToSavedIngredients ingredient={queryName} />
    </SimpleModalFullScreen>
  );
}

const styles = StyleSheet.create({
  content: {
    padding: 12,
    paddingBottom: 24,
    gap: 24,
    width: '100%',
    maxWidth: pageWidth,
    alignSelf: 'center',
  },
});
