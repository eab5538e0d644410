import { CacheImage } from '@/design-system/pictures/CacheImage';
import { ListRow } from '@/design-system/components/ListRow';
import { Image } from '@/design-system/kit/Image';

interface FrontImageBoxProps {
  text: string;
  image?: string | null;
  /** Without it the photo stays as it is. */
  onPressFn?: () => void;
}

const size = { width: 45, height: 45, borderRadius: 8 };

/** The photo of a pack's front, or the invitation to take one. */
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
