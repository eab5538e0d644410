import type { ReactNode } from 'react';

import { CacheImage } from '@/design-system/components/CacheImage';
import { SimpleModalFullScreen } from '@/design-system/components/SimpleModalFullScreen';
import { Zoomable } from '@/design-system/zoom/Zoomable';

interface SinglePhotoModalProps {
  /** Nothing is shown without one. */
  photoUrl: string | undefined;
  /** What the photo shows, in the user's language. */
  title: string;
  onClose: () => void;
  /** Lies over the photo. */
  children?: ReactNode;
}

/** One photo to look at closely. */
export function SinglePhotoModal({ photoUrl, title, onClose, children }: SinglePhotoModalProps) {
  return (
    <SimpleModalFullScreen useSafeArea isOpen={Boolean(photoUrl)} header={title} onClose={onClose}>
      <Zoomable least={0.1} most={5}>
        <CacheImage source={photoUrl} alt={title} contentFit="contain" style={{ flex: 1, borderRadius: 8 }} />
      </Zoomable>
      {children}
    </SimpleModalFullScreen>
  );
}
