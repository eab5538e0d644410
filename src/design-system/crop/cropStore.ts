import type { FunctionComponent } from 'react';
import { create } from 'zustand';

import type { CropperProps } from './Cropper';

interface CropState {
  request?: CropperProps & {
    Cropper: FunctionComponent<CropperProps>;
    /** The dialog that draws it; without one the screen does. */
    layer?: string;
  };
}

export const cropStore = create<CropState>(() => ({}));
