import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';

import { IconCard } from '@/design-system/cards/IconCard';
import { CloseButton } from '@/design-system/kit/CloseButton';
import { View } from '@/design-system/kit/View';
import { useMissingProducts } from '@/product-scanning/missingProducts';
import { simpleClick } from '@/server-access/reporting/clicks';

/** Asks the user to submit the products of a photographed shelf that the catalogue lacks, until that is dismissed. */
export function MissingShelfBox() {
  const { navigate } = useNavigation();
  const [missing, storeMissing] = useMissingProducts();
  if (!missing?.length) return null;
  const submit = () => {
    simpleClick('homeShortcuts_submitProduct');
    navigate('ExploreStack', { screen: 'AddProductToDB' });
  };
  return (
    <View marginH="pagePad">
      <IconCard
        addRow
        scheme="light"
        variant="primary"
        emoji="👋"
        title="addScreen.missingShelfProducts.title"
        subtitle="addScreen.missingShelfProducts.body"
        onPress={submit}
        extraStyle={styles.card}
      />
      <View style={styles.close}>
        <CloseButton onPress={() => storeMissing([])} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { paddingRight: 32 },
  close: { position: 'absolute', top: 0, right: 0 },
});
