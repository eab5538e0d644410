import type { ReactNode } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { Card } from '@/design-system/kit/Card';
import { Icon } from '@/design-system/kit/Icon';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';

interface BoxCardProps {
  title: 'q1' | 'q4';
  required?: boolean;
  completed: boolean;
  children: ReactNode;
}

/** One part of the analysis form, marked as required or complete. */
export function BoxCard({ title, required, completed, children }: BoxCardProps) {
  const t = useTranslate();
  const isDue = required && !completed;
  const ground = isDue ? '$backgroundPrimaryHeavy' : '$backgroundNeutral';
  return (
    <Card gap="lg" marginH="pagePad">
      <View
        row
        selfCenter
        centerV
        gap="sm"
        paddingH="lg"
        br="br100"
        bg={ground}
        carries={isDue ? '$textDefaultLight' : undefined}
        style={{ minHeight: 28 }}
      >
        <Text
          type="text90M"
          color={isDue ? '$textDefaultLight' : '$textNeutralHeavy'}
          on={isDue ? undefined : ground}
        >
          {t(required ? 'scanScreen.required' : 'scanScreen.optional')}
        </Text>
        {completed && (
          <Icon group="icons.filled" name="success" size={20} color="$iconSuccess" aria-label={t('done')} />
        )}
      </View>
      <Text type="text50M" color="$textPrimary" center heading={2}>
        {t(`scanScreen.${title}`)}
      </Text>
      {children}
    </Card>
  );
}
