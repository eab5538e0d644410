import type { ColorToken, GroundToken } from '@/design-system/colors/colorTable';
import type { IconAsset } from '@/design-system/kit/useIconPath';
import type { QualityClass } from '@/product-knowledge/ingredients/quality';

interface QualityLook {
  color: GroundToken;
  text: ColorToken;
  outline: ColorToken;
  /** An icon with a sign, because not everybody can tell the colours apart. */
  icon: IconAsset;
}

/** How good, bad, questionable and neutral ingredients look. */
export const qualityLooks: Readonly<Record<QualityClass, QualityLook>> = {
  positive: {
    color: '$backgroundSuccessHeavy',
    text: '$textSuccess',
    outline: '$outlineSuccess',
    icon: { group: 'icons.filled', name: 'success' },
  },
  negative: {
    color: '$backgroundDangerHeavy',
    text: '$textDanger',
    outline: '$outlineDanger',
    icon: { group: 'icons.filled', name: 'close' },
  },
  questionable: {
    color: '$backgroundWarningHeavy',
    text: '$textWarning',
    outline: '$outlineWarning',
    icon: { group: 'icons.filled', name: 'alert_question' },
  },
  neutral: {
    color: '$backgroundDisabled',
    text: '$textNeutral',
    outline: '$outlineNeutral',
    icon: { group: 'icons.filled', name: 'empty_circle' },
  },
};
