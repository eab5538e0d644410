import { lazy, Suspense, type ReactNode } from 'react';

import { CacheImage } from '@/design-system/pictures/CacheImage';
import { SimpleModalFullScreen } from '@/design-system/dialogs/SimpleModalFullScreen';

/** Lazy, because the gesture library is large. If it can't be loaded, the photo is shown without zoom. */
const Zoomable = lazy(async () => {
  const { Zoomable: Loaded } = await import('@/design-system/zoom/Zoomable').catch(() => ({
    Zoomable: ({ children }: { children: ReactNode }) => children,
  }));
  return { default: Loaded as typeof import('@/design-system/zoom/Zoomable').Zoomable };
});

interface SinglePhotoModalProps {
  /** The address of the photo; the dialog is closed without one. */
  photoUrl: string | undefined;
  /** What the photo shows, in the user's language. */
  title: string;
  onClose: () => void;
  /** Content below the photo. */
  children?: ReactNode;
}

/** One photo to look at closely. */
export function SinglePhotoModal({ photoUrl, title, onClose, children }: SinglePhotoModalProps) {
  const photo = (
    <CacheImage source={photoUrl} alt={title} contentFit="contain" style={{ flex: 1, borderRadius: 8 }} />
  );
  return (
    <SimpleModalFullScreen useSafeArea isOpen={Boolean(photoUrl)} header={title} onClose={onClose}>
      <Suspense fallback={photo}>
        <Zoomable least={0.1} most={5}>
          {photo}
        </Zoomable>
      </Suspense>
      {children}
    </SimpleModalFullScreen>
  );
}
