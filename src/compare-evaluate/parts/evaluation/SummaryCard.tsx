import type { ReactNode } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { SeeAllLogsBtn } from '@/daily-tracking/SeeAllLogsBtn';
import { Card } from '@/design-system/kit/Card';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';

interface SummaryCardProps {
  /** The text key of the title, without `listEval.`. */
  tKey: string;
  /** Opens the details, if there are any. */
  detailsFn?: () => void;
  children: ReactNode;
}

/** One aspect of a set of products, and the way to its details. */
export function SummaryCard({ tKey, detailsFn, children }: SummaryCardProps) {
  const t = useTranslate();
  const title = t(`listEval.${tKey}`);
  return (
    <View gap="md" marginH="pagePad">
      {detailsFn && (
        <SeeAllLogsBtn
          tKey="listEval.navTo"
          aria-label={`${t('listEval.navTo')}: ${title}`}
          onSeeAllPress={detailsFn}
        />
      )}
      <Text type="text50M" color="$textPrimary" center heading={2}>
        {title}
      </Text>
      <Card gap="lg" padding="xl" aria-label={detailsFn && title} onPress={detailsFn}>
        {children}
      </Card>
    </View>
  );
}
