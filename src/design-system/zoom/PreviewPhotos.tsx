import { useTranslate } from '@/language/useTranslate';

import { SimpleModalFullScreen } from '../dialogs/SimpleModalFullScreen';
import { Spinner } from '../loading/Spinner';
import { PhotoCarousel } from './PhotoCarousel';

/** A photo in the server's records. */
export interface PhotoRecord {
  image_url?: { url?: string | null } | null;
  url?: string | null;
}

/** The address of a photo; empty if it has none, which shows a placeholder. */
export const addressOf = ({ image_url, url }: PhotoRecord): string => image_url?.url || url || '';

interface PreviewPhotosProps {
  isVisible: boolean;
  onClose: () => void;
  /** The photos to show; missing while they are being loaded. */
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
