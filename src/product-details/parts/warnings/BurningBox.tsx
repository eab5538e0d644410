import { SemanticBox } from '@/design-system/kit/SemanticBox';
import { Text } from '@/design-system/kit/Text';
import { useTranslate } from '@/language/useTranslate';

import { useWarnings } from '../../selectors';
import { words } from '../../words';

/** Warns skin that is irritated already of acids, retinoids and benzoyl peroxide. */
export function BurningBox() {
  const t = useTranslate();
  if (!useWarnings().includes('burning')) return null;
  return (
    <SemanticBox type="error" mx={0} message={t(words.burning.title)}>
      <Text type="text80L">{t(words.burning.body)}</Text>
    </SemanticBox>
  );
}
