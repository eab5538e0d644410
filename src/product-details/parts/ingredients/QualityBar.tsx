import { View, type ViewProps } from '@/design-system/kit/View';
import type { Qualities } from '@/product-knowledge/ingredients/summarizeQualities';

import { qualityLooks } from './qualityLooks';

const order = ['positive', 'negative', 'questionable', 'neutral'] as const;

/** How a product's ingredients divide into good, bad, questionable and neutral ones; figures stand beside it. */
export const QualityBar = ({ qualities, style }: { qualities: Qualities } & Pick<ViewProps, 'style'>) => (
  <View row hidden br="br100" aria-hidden style={[{ height: 20 }, style]}>
    {order.map((quality) => (
      <View
        key={quality}
        bg={qualityLooks[quality].color}
        style={{ flex: qualities[`${quality}_percent`] }}
      />
    ))}
  </View>
);
