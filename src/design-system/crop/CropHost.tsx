import { useEffect } from 'react';

import { cropStore } from './cropStore';

/** Draws what `cropPicture` asks for: inside the topmost dialog, which is given, or else inside the screen. */
export function CropHost({ layer }: { layer?: string }) {
  const request = cropStore((state) => state.request);
  useEffect(
    () => () => {
      const { request: last } = cropStore.getState();
      // Otherwise `cropPicture` would never settle.
      if (layer && last?.layer === layer) last.onEnd('cancelled');
    },
    [layer],
  );
  if (!request || request.layer !== layer) return null;
  const { Cropper, layer: _, ...props } = request;
  return <Cropper key={props.picture.path} {...props} />;
}
