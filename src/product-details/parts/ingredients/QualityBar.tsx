import { View, type ViewProps } from '@/design-system/kit/View';
import type { Qualities } from '@/product-knowledge/ingredients/summarizeQualities';

import { qualityLooks } from './qualityLooks';

const order = ['positive', 'negative', 'questionable', 'neutral'] as const;

/**
 * The shares of good, bad, questionable and neutral ingredients as a bar; hidden from screen readers, which read the
 * figures beside it.
 */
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
