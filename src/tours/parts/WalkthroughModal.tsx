import { useTranslate } from '@/language/useTranslate';
import type { TourKey } from '@/account/walkthroughTours';
import { Button } from '@/design-system/kit/Button';
import { View } from '@/design-system/kit/View';
import { Overlay } from '@/design-system/overlays/Overlay';

import { Walkthrough } from '../Walkthrough';
import { useTourSize } from './useTourSize';

interface WalkthroughModalProps {
  activeKey: TourKey;
  onClose: () => void;
}

/** A tour above whatever screen it is about. */
export function WalkthroughModal({ activeKey, onClose }: WalkthroughModalProps) {
  const t = useTranslate();
  const { width } = useTourSize();
  return (
    <Overlay
      isOpen
      onClose={onClose}
      label={t('homepage.faqs')}
      place="center"
      motion="fade"
      backdrop="blueGray10"
      backdropAlpha={0.9}
    >
      <View right style={{ width }} pointerEvents="box-none">
        <Button
          ghost
          icon="close"
          iconColor="white"
          aria-label={t('close')}
          onPress={onClose}
          style={{ marginRight: 12 }}
        />
        <Walkthrough activeKey={activeKey} handleDismiss={onClose} />
      </View>
    </Overlay>
  );
}
