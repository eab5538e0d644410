import type { ReactNode } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { Badge } from '@/design-system/kit/Badge';
import { View } from '@/design-system/kit/View';

/** A field of the report form, which is marked once the user has changed it. */
export function ChangedMistake({ isChanged, children }: { isChanged: boolean; children: ReactNode }) {
  const t = useTranslate();
  return (
    <View paddingV="md">
      {children}
      {isChanged && <Badge label={t('edited')} bg="$outlineWarning" style={mark} />}
    </View>
  );
}

const mark = { position: 'absolute', top: 0, left: 12 } as const;
