import { useMemo } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { IconButtonOverlay } from '@/design-system/kit/IconButtonOverlay';

import { useHeaderSettings } from './headerOptions';

type Navigation = Parameters<typeof useHeaderSettings>[1] & { goBack(): void };

/** A back or close button that is visible over any picture: the header's own one vanishes in a dark picture. */
export function usePictureHeader(navigation: Navigation, way: 'back' | 'close' = 'back'): void {
  const t = useTranslate();
  const header = useMemo(() => {
    const isBack = way === 'back';
    const button = () => (
      <IconButtonOverlay
        iconName={isBack ? 'chev_left' : 'close'}
        aria-label={t(isBack ? 'goBack' : 'close')}
        onPressFn={() => navigation.goBack()}
        extraStyle={isBack ? { marginLeft: 5 } : { marginRight: 5 }}
      />
    );
    return isBack ? { headerLeft: button } : { headerRight: button };
  }, [t, navigation, way]);
  useHeaderSettings(header, navigation);
}
