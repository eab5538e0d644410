import { useTranslate } from '@/language/useTranslate';
import { SemanticBox } from '@/design-system/components/SemanticBox';
import { Text } from '@/design-system/kit/Text';

import { useWarnings } from '../../selectors';

/** Warns the young of ingredients that are too harsh for their age. */
export function AgeBox() {
  const t = useTranslate();
  if (!useWarnings().includes('age')) return null;
  return (
    <SemanticBox type="error" mx={0} message={t('ageBoxAlert.title')}>
      <Text type="text80L">{t('ageBoxAlert.body')}</Text>
    </SemanticBox>
  );
}
