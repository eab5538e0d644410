import { useEffect } from 'react';

import { cropStore } from './cropStore';

/** Shows the cropper for `cropPicture`: inside the dialog `layer`, or on the page if no dialog was open. */
export function CropHost({ layer }: { layer?: string }) {
  const request = cropStore((state) => state.request);
  useEffect(
    () => () => {
      const { request: last } = cropStore.getState();
      // The dialog was closed while cropping: unanswered, the promise of `cropPicture` would never settle.
      if (layer && last?.layer === layer) last.onEnd('cancelled');
    },
    [layer],
  );
  if (!request || request.layer !== layer) return null;
  const { Cropper, layer: _, ...props } = request;
  return <Cropper key={props.picture.path} {...props} />;
}
