import type { ReactNode } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { Hint } from '@/design-system/dialogs/Hint';
import { Icon } from '@/design-system/kit/Icon';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';

/** One setting of a schedule: its name, which explains itself when pressed, and its control. */
export function DetailOption({ tKey, children }: { tKey: string; children: ReactNode }) {
  const t = useTranslate();
  return (
    <View row wrap centerV spread gap="md" paddingV="md" style={{ minHeight: 65 }}>
      <Hint message={t(`builder.explanation.${tKey}`)}>
        <Icon name="alert_question" size={18} />
        <Text type="text70R" lineHeight={20} shrink>
          {t(`builder.${tKey}`)}
        </Text>
      </Hint>
      <View row centerV gap="md" style={{ marginLeft: 'auto' }}>
        {children}
      </View>
    </View>
  );
}
