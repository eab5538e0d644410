import { useUploadImageFirebase } from '@/photos/usePhotoFiles';
import { useOpenCameraCropper } from '@/photos/userPhotos';

import { useStore } from '../../resultsContext';

/** The cloud folder for photos of scans. */
export const scanPhotos = 'scans/';

/** Takes a photo of the front of a pack. It is shown at once, and kept if it could be uploaded. */
export function useFrontPhoto() {
  const photo = useStore(({ product }) => product.image_main_link) || null;
  const addProductImage = useStore((state) => state.addProductImage);
  const openCamera = useOpenCameraCropper();
  const upload = useUploadImageFirebase(scanPhotos);

  const takePhoto = async () => {
    const path = await openCamera();
    if (!path) return;
    addProductImage(path);
    const { uri } = await upload(path);
    // A failed upload restores the photo that the scan had before.
    addProductImage(uri ?? photo ?? '');
  };
  // Until the upload has ended, the photo has a local address, which must not be saved.
  return { photo, isUploading: !!photo && !/^https?:/.test(photo), takePhoto };
}
