import type { FunctionComponent } from 'react';
import { create } from 'zustand';

import type { Picture } from '@/platform/pictures/pictureSource';

export interface CropperProps {
  picture: Picture;
  withBase64: boolean;
  /** The size of the cut picture, whose aspect ratio the frame keeps; without it the frame is free. */
  output?: { width: number; height: number };
  onEnd: (cut: Picture | 'cancelled') => void;
}

interface CropState {
  request?: CropperProps & {
    Cropper: FunctionComponent<CropperProps>;
    /** The dialog inside which the cropper is shown; without one it is shown on the page. */
    layer?: string;
  };
}

export const cropStore = create<CropState>(() => ({}));
