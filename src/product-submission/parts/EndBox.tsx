import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';

import { useTranslate } from '@/language/useTranslate';
import { Button } from '@/design-system/kit/Button';
import { Card } from '@/design-system/kit/Card';
import { Icon } from '@/design-system/kit/Icon';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import type { CatalogueProduct } from '@/product-knowledge/catalogueProduct';

/** Says that the catalogue has the product already, and leads to it. */
export function ProductExists({ product }: { product: CatalogueProduct }) {
  const t = useTranslate();
  const navigation = useNavigation<{ replace(screen: string, params: object): void }>();
  return (
    <EndBox isGood title={t('addScreen.alreadyExists')}>
      <Button
        outline
        marginT="md"
        label={t('addScreen.btnNav')}
        onPress={() => navigation.replace('ProductDetails', { item: product, mode: 'db' })}
      />
    </EndBox>
  );
}

export function ProductNotSkincare() {
  const t = useTranslate();
  const navigation = useNavigation();
  return (
    <EndBox title={t('addScreen.notSkincareProduct_title')}>
      <Text center type="text80R" color="$textDanger">
        {t('addScreen.notSkincareProduct_body')}
      </Text>
      <Button marginT="md" label={t('goBack')} onPress={navigation.goBack} />
    </EndBox>
  );
}

interface EndBoxProps {
  isGood?: boolean;
  title: string;
  children: React.ReactNode;
}

/** Ends a submission early, in place of its next step. */
function EndBox({ isGood, title, children }: EndBoxProps) {
  return (
    <View flex center paddingH="pagePad">
      <Card centerH gap="lg" padding="xl" style={{ width: '100%' }}>
        <View center br="br100" bg={isGood ? '$green' : '$red'} style={styles.disc}>
          <Icon
            group="icons.filled"
            name={isGood ? 'success' : 'close'}
            size={40}
            color={isGood ? '$iconSuccess' : '$iconDangerLight'}
          />
        </View>
        <Text type="text50M" center heading={1} color={isGood ? '$textDefault' : '$textDanger'}>
          {title}
        </Text>
        {children}
      </Card>
    </View>
  );
}

const styles = StyleSheet.create({ disc: { width: 76, height: 76 } });
