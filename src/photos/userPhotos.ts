import { Platform } from 'react-native';

import { t } from '@/language/t';
import { cropPicture } from '@/design-system/crop/cropPicture';
import { showAlert } from '@/design-system/overlays/showAlert';
import { changePicture } from '@/platform/pictures/changePicture';
import { isPlainPage } from '@/platform/device/isPlainPage';
import { pictureSource, type Picture } from '@/platform/pictures/pictureSource';

import { navToSettings } from './navToSettings';
import { words } from './words';

/** Says that camera or photos are closed to the app, and where that can be changed. */
function tellNoPermission(): void {
  if (Platform.OS === 'web') {
    showAlert(t(isPlainPage() ? words.cameraNeedsHttps : words.cameraRefused));
    return;
  }
  showAlert(t('controls.messages.noPermissions'), t('globalModals.cameraPerm'), [
    { text: t('settings'), onPress: () => void navToSettings() },
    { text: t('cancel'), style: 'cancel' },
  ]);
}

interface PhotoWishes {
  isCropped?: boolean;
  withBase64?: boolean;
}

/** The longer side, in points, of a picture that isn't cut. */
const largest = 800;

/** Galleries return the original: twelve megapixels, and on iPhones HEIC, which browsers can't show. */
const lighten = ({ path, width, height }: Picture, withBase64: boolean) => {
  const side = width > height ? 'width' : 'height';
  const resize = Math.max(width, height) > largest ? { [side]: largest } : undefined;
  return changePicture(path, { resize, quality: 0.9, withBase64 });
};

/**
 * A photo from the system's camera or gallery; null when the user leaves it, or when it can't be had, which the user
 * is told.
 */
export async function getPhoto(
  from: 'camera' | 'gallery',
  { isCropped = true, withBase64 = false }: PhotoWishes = {},
): Promise<Picture | null> {
  try {
    const ask = from === 'camera' ? pictureSource.take : pictureSource.choose;
    const photo = await ask();
    if (photo === 'refused') tellNoPermission();
    if (photo === 'refused' || photo === 'cancelled') return null;
    const kept = await (isCropped ? cropPicture : lighten)(photo, withBase64);
    return kept === 'cancelled' ? null : kept;
  } catch (error) {
    const { code = '', message = '' } = error as { code?: string; message?: string };
    console.error(from === 'camera' ? 'Camera Error:' : 'Gallery error:', error);
    if (/permission/i.test(`${code} ${message}`)) tellNoPermission();
    else showAlert(t(words.photoFailed));
    return null;
  }
}

type CameraCropper = {
  (includeBase64?: false): Promise<string | null>;
  (includeBase64: true): Promise<[path: string, base64: string | undefined] | null>;
};

const openCameraCropper = (async (withBase64 = false) => {
  const photo = await getPhoto('camera', { withBase64 });
  if (!photo) return null;
  return withBase64 ? [photo.path, photo.base64] : photo.path;
}) as CameraCropper;

/** A function that takes a photo, has it cut, and gives its path; with `true` also its data. */
export const useOpenCameraCropper = () => openCameraCropper;

const uploadCropper = async () => (await getPhoto('gallery', { isCropped: false }))?.path ?? null;

/** A function that gives the path of a picture from the gallery. */
export const useUploadCropper = () => uploadCropper;
