import { useRef } from 'react';

import { cropPicture } from '@/design-system/crop/cropPicture';
import { showAlert } from '@/design-system/overlays/showAlert';
import { t } from '@/language/t';
import type { CameraHandle } from '@/platform/camera/Camera';
import { inBackground } from '@/platform/crash-reports/inBackground';
import { pictureCopies } from '@/platform/pictures/pictureCopies';
import { pictureSource, type Picture } from '@/platform/pictures/pictureSource';

import { words } from './words';

interface ShutterOptions {
  /** The size in points of the part that is cut out; without it the user also chooses the form. */
  output?: { width: number; height: number };
  withBase64?: boolean;
  /** Called with the part that the user has cut out. */
  onPhoto: (photo: Picture) => void;
}

/** For a screen with a `PermittedCamera`: takes a photo, or a picture of the gallery's in its place, and has it cut. */
export function useShutter({ output, withBase64, onPhoto }: ShutterOptions) {
  const camera = useRef<CameraHandle>(null);
  const keep = async (source: () => Promise<Picture | 'cancelled' | 'refused' | undefined>) => {
    try {
      const photo = await source();
      if (!photo || typeof photo === 'string') return;
      const cut = await cropPicture(photo, withBase64, output);
      inBackground(pictureCopies.removeFile(photo.path), 'A whole photo stays on the device');
      if (cut !== 'cancelled') onPhoto(cut);
    } catch (error) {
      console.error('The photo was not taken:', error);
      showAlert(t(words.photoFailed));
    }
  };
  return {
    camera,
    capture: () => keep(async () => camera.current?.takePicture()),
    choose: () => keep(() => pictureSource.choose()),
  };
}
