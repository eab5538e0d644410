import { useEffect, useState } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { IconButton } from '@/design-system/kit/IconButton';
import { useDisclose } from '@/design-system/dialogs/useDisclose';
import { Button } from '@/design-system/kit/Button';
import { Card } from '@/design-system/kit/Card';
import { Icon } from '@/design-system/kit/Icon';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { useLocationGranted, useSyncLocation } from '@/product-search/useSyncLocation';

import { LocationShareModal } from './LocationShareModal';

/** Asks users who don't share their location to do so. `fromBrandSearchbar` keeps it out of the product search. */
export function LocationAlert({ fromBrandSearchbar = false }: { fromBrandSearchbar?: boolean }) {
  const isLocationGranted = useLocationGranted();
  const sync = useSyncLocation(fromBrandSearchbar);
  const [isGranted, setGranted] = useState(true);
  const { isOpen, onOpen, onClose } = useDisclose();

  useEffect(() => {
    void isLocationGranted().then(setGranted);
    void sync();
  }, [isLocationGranted, sync]);

  const close = () => {
    onClose();
    void isLocationGranted().then(setGranted);
  };

  if (isGranted) return null;
  return (
    <>
      <LocationNotShared onOpen={onOpen} />
      <LocationShareModal isOpen={isOpen} onClose={close} />
    </>
  );
}

function LocationNotShared({ onOpen }: { onOpen: () => void }) {
  const t = useTranslate();
  const [isHidden, setHidden] = useState(false);
  if (isHidden) return null;
  return (
    <Card gap="md">
      <View row centerV gap="md">
        <Icon name="location" size={24} color="$iconPrimary" />
        <Text flex type="text80R">
          {t('globalModals.notEnabled')}
        </Text>
        <IconButton iconName="close" aria-label={t('close')} onPress={() => setHidden(true)} />
      </View>
      <View right>
        <Button size="small" label={t('globalModals.enableLocation')} onPress={onOpen} />
      </View>
    </Card>
  );
}
