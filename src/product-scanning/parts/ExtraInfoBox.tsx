import { useTranslate } from '@/language/useTranslate';
import { View } from '@/design-system/kit/View';

import { useStore } from '../analyzerContext';
import { useRenderAlgorithmicGroups, useRenderConsistency } from '../analyzerOptions';
import { BoxCard } from './BoxCard';
import { PropertyTile } from './PropertyTile';

/** The product's kind and consistency, which make its analysis better. */
export function ExtraInfoBox() {
  const t = useTranslate();
  const categories = useRenderAlgorithmicGroups();
  const consistencies = useRenderConsistency();
  const { category, consistency, setState } = useStore((state) => ({
    category: state.data.category,
    consistency: state.data.consistency,
    setState: state.setState,
  }));
  return (
    <BoxCard title="q4" completed={!!category && !!consistency}>
      <View row center gap="sm">
        <PropertyTile
          placeholder={t('addScreen.form.category.label')}
          items={categories}
          value={category}
          onChange={(value) => setState(value, 'category')}
        />
        <PropertyTile
          placeholder={t('addScreen.form.consistency.label')}
          {...consistencies}
          value={consistency}
          onChange={(value) => setState(value, 'consistency')}
        />
      </View>
    </BoxCard>
  );
}
