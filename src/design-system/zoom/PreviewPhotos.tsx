import { useTranslate } from '@/language/useTranslate';

import { SimpleModalFullScreen } from '../components/SimpleModalFullScreen';
import { Spinner } from '../loading/Spinner';
import { PhotoCarousel } from './PhotoCarousel';

/** As photos lie in the server's records. */
export interface PhotoRecord {
  image_url?: { url?: string | null } | null;
  url?: string | null;
}

/** Empty for a photo without an address, in whose place a placeholder is shown. */
export const addressOf = ({ image_url, url }: PhotoRecord): string => image_url?.url || url || '';

interface PreviewPhotosProps {
  isVisible: boolean;
  onClose: () => void;
  /** None while they are on their way. */
  photos?: readonly PhotoRecord[];
  initialIndex?: number;
}

/** Photos on the whole screen, to leaf through and to look at closely. */
export function PreviewPhotos({ isVisible, onClose, photos = [], initialIndex = 0 }: PreviewPhotosProps) {
  const t = useTranslate();
  return (
    <SimpleModalFullScreen useSafeArea isOpen={isVisible} onClose={onClose} label={t('controls.photos')}>
      {photos.length > 0 ? (
        <PhotoCarousel photos={photos.map(addressOf)} initialIndex={initialIndex} />
      ) : (
        <Spinner />
      )}
    </SimpleModalFullScreen>
  );
}
