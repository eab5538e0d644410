import type { FunctionComponent } from 'react';
import { create } from 'zustand';

import type { CropperProps } from './Cropper';

interface CropState {
  request?: CropperProps & {
    Cropper: FunctionComponent<CropperProps>;
    /** The dialog inside which the cropper is shown; without one it is shown on the page. */
    layer?: string;
  };
}

export const cropStore = create<CropState>(() => ({}));
