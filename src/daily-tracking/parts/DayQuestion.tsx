import type { ReactNode } from 'react';

import { useTranslate } from '@/language/useTranslate';
import type { TextKey } from '@/language/textKey';
import { Page } from '@/design-system/page/Page';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';

/** A screen that asks for one log of the day. */
export function DayQuestion({ title, children }: { title: TextKey; children: ReactNode }) {
  const t = useTranslate();
  return (
    <Page keyboardShouldPersistTaps="handled">
      <View gap="lg" marginH="pagePad">
        <Text type="text50BO" color="$textPrimary" center heading={1}>
          {t(title)}
        </Text>
        {children}
      </View>
    </Page>
  );
}
