import type { Picture } from '@/platform/pictures/pictureSource';

import { topLayer } from '../overlays/layers';
import { cropStore, type CropperProps } from '../overlays/cropStore';

/** Lets the user crop a picture; with `output`, to this aspect ratio and size. */
export async function cropPicture(
  picture: Picture,
  withBase64 = false,
  output?: CropperProps['output'],
): Promise<Picture | 'cancelled'> {
  // In a browser the user can choose any file; one that is no picture has no size.
  if (!picture.width || !picture.height) throw new Error('This file is no picture');
  const { Cropper } = await import('./Cropper');
  cropStore.getState().request?.onEnd('cancelled');
  return new Promise((resolve) => {
    const onEnd = (cut: Picture | 'cancelled') => {
      cropStore.setState({ request: undefined });
      resolve(cut);
    };
    cropStore.setState({ request: { Cropper, picture, withBase64, output, onEnd, layer: topLayer() } });
  });
}
