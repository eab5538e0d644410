import { useTranslate } from '@/language/useTranslate';
import { Icon } from '@/design-system/kit/Icon';
import { TouchableOpacity } from '@/design-system/kit/TouchableOpacity';
import type { IconName } from '@/design-system/kit/useIconPath';
import { BlurredPanel } from '@/design-system/overlays/BlurredPanel';

import { words } from '../words';

interface ZoomControllersProps {
  zoomIn: () => void;
  zoomOut: () => void;
  resetZoom: () => void;
}

export function ZoomControllers({ zoomIn, zoomOut, resetZoom }: ZoomControllersProps) {
  const t = useTranslate();
  const buttons: [IconName, string, () => void][] = [
    ['plus', t(words.zoomIn), zoomIn],
    ['minus', t(words.zoomOut), zoomOut],
    ['close', t('reset'), resetZoom],
  ];
  return (
    <BlurredPanel style={{ flexDirection: 'row', borderRadius: 22 }}>
      {buttons.map(([icon, name, onPress]) => (
        <TouchableOpacity
          key={icon}
          center
          role="button"
          aria-label={name}
          onPress={onPress}
          style={{ width: 44, height: 44 }}
        >
          <Icon name={icon} size={20} color="$iconDefault" />
        </TouchableOpacity>
      ))}
    </BlurredPanel>
  );
}
