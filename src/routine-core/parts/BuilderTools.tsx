import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';

import { useTranslate } from '@/language/useTranslate';
import type { StackParams } from '@/routing/routes';
import { RowScroller } from '@/design-system/page/RowScroller';
import { Button } from '@/design-system/kit/Button';
import type { IconName } from '@/design-system/kit/useIconPath';
import { View } from '@/design-system/kit/View';

type Routes = StackParams['RoutinesStack'];

interface BuilderToolsProps {
  routine_id: number;
  productCount: number;
  /** Whether the routine has products of the Kelvra program to take over. */
  isKelvra: boolean;
  /** Whether to show the tools that need several products. */
  hasAll: boolean;
}

/** What can be done with the whole routine. */
export function BuilderTools({ routine_id, productCount, isKelvra, hasAll }: BuilderToolsProps) {
  const t = useTranslate();
  const navigation = useNavigation<NativeStackNavigationProp<Routes>>();
  const tool = (label: string, icon: IconName, onPress: () => void) => (
    <Button key={label} bg="$backgroundDefaultLight" icon={icon} label={label} onPress={onPress} />
  );
  return (
    <View row centerV paddingL="pagePad" paddingB="sm">
      <Button
        outline
        bg="$backgroundDefaultLight"
        icon="plus"
        label={t('builder.add_product')}
        onPress={() => navigation.navigate('AddProductsScreen', { product_index: productCount })}
      />
      <RowScroller contentContainerStyle={{ paddingVertical: 6 }}>
        {isKelvra && tool('Kelvra', 'redo', () => navigation.navigate('AddKelvraProducts', { routine_id }))}
        {hasAll && [
          tool(t('builder.reorder'), 'reorder', () => navigation.navigate('ReorderRoutineScreen')),
          tool(t('builder.compatibility.compatibility'), 'chemistry', () =>
            navigation.navigate('CompatibilityScreen', { routine_id }),
          ),
          tool(t('builder.preview.preview'), 'show', () => navigation.navigate('RoutinePreviewScreen')),
        ]}
      </RowScroller>
    </View>
  );
}
