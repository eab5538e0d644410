import { useMemo } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { IconButtonOverlay } from '@/design-system/components/IconButtonOverlay';

import { useHeaderSettings } from './headerOptions';

type Navigation = Parameters<typeof useHeaderSettings>[1] & { goBack(): void };

/** A back button that is visible over any picture: the header's own arrow vanishes in a dark one. */
export function usePictureHeader(navigation: Navigation): void {
  const t = useTranslate();
  const header = useMemo(
    () => ({
      headerLeft: () => (
        <IconButtonOverlay
          iconName="chev_left"
          aria-label={t('goBack')}
          onPressFn={() => navigation.goBack()}
          extraStyle={{ marginLeft: 5 }}
        />
      ),
    }),
    [t, navigation],
  );
  useHeaderSettings(header, navigation);
}
