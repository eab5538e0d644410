import { useNavigation } from '@react-navigation/native';

import { IconCard } from '@/design-system/components/IconCard';
import { useMissingProducts } from '@/product-scanning/missingProducts';
import { simpleClick } from '@/server-access/reporting/clicks';

/** Products of a photographed shelf that the catalogue lacks wait for somebody to submit them. */
export function MissingShelfBox() {
  const { navigate } = useNavigation();
  const [missing] = useMissingProducts();
  if (!missing?.length) return null;
  const submit = () => {
    simpleClick('homeShortcuts_submitProduct');
    navigate('ExploreStack', { screen: 'AddProductToDB' });
  };
  return (
    <IconCard
      addRow
      scheme="light"
      variant="primary"
      emoji="👋"
      title="addScreen.missingShelfProducts.title"
      subtitle="addScreen.missingShelfProducts.body"
      onPress={submit}
      extraStyle={{ marginHorizontal: 12 }}
    />
  );
}
