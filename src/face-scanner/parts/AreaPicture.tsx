import type { PictureName } from '@/assets/pictures/pictures';
import { Image } from '@/design-system/kit/Image';

const areaPictures: Readonly<Partial<Record<string, PictureName>>> = {
  overall: 'area_overall',
  forehead: 'area_forehead',
  cheeks: 'area_cheeks',
  eyes: 'area_eyes',
  nose: 'area_nose',
  mouth: 'area_mouth',
};

/** The part of the face that a text is about. */
export function AreaPicture({ area }: { area: string }) {
  const picture = areaPictures[area];
  return picture && <Image picture={picture} style={{ width: 28, height: 28 }} />;
}
