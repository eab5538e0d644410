import { useUploadImageFirebase } from '@/photos/usePhotoFiles';
import { useOpenCameraCropper } from '@/photos/userPhotos';

import { useStore } from '../../resultsContext';

/** Where the photos of scans lie. */
export const scanPhotos = 'scans/';

/** Takes a photo of the pack's front; it shows at once, and stays when it could be uploaded. */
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
    // A failed upload takes nothing away from the scan.
    addProductImage(uri ?? photo ?? '');
  };
  // Until the upload has ended, the photo has a local address, which must not be saved.
  return { photo, isUploading: !!photo && !/^https?:/.test(photo), takePhoto };
}
