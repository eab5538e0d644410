import { cropStore } from './cropPicture';

/** Draws what `cropPicture` asks for; the root has one. */
export function CropHost() {
  const request = cropStore((state) => state.request);
  if (!request) return null;
  const { Cropper, ...props } = request;
  return <Cropper key={props.picture.path} {...props} />;
}
