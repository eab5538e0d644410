import { CacheImage } from '@/design-system/pictures/CacheImage';
import { ListRow } from '@/design-system/cards/ListRow';
import { Image } from '@/design-system/kit/Image';

interface FrontImageBoxProps {
  text: string;
  image?: string | null;
  /** Takes another photo; without it the photo can't be changed. */
  onPressFn?: () => void;
}

const size = { width: 45, height: 45, borderRadius: 8 };

/** The photo of the front of a pack, or a button to take one. */
export const FrontImageBox = ({ text, image, onPressFn }: FrontImageBoxProps) => (
  <ListRow
    title={text}
    onPress={onPressFn}
    trailing={
      image ? (
        <CacheImage source={image} contentFit="contain" style={size} />
      ) : (
        <Image picture="scan" style={size} />
      )
    }
  />
);
