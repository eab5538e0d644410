import { CacheImage } from '@/design-system/components/CacheImage';
import { Image } from '@/design-system/kit/Image';
import { Text } from '@/design-system/kit/Text';
import { TouchableOpacity } from '@/design-system/kit/TouchableOpacity';

interface FrontImageBoxProps {
  text: string;
  image?: string | null;
  onPressFn: () => void;
  disabled?: boolean;
}

/** The photo of a pack's front, or the invitation to take one. */
export function FrontImageBox({ text, image, onPressFn, disabled }: FrontImageBoxProps) {
  return (
    <TouchableOpacity
      row
      centerV
      gap="lg"
      padding="lg"
      br="br40"
      bg="$backgroundDefaultLight"
      shadow="sh10"
      disabled={disabled}
      onPress={onPressFn}
    >
      <Text flex type="text70L" color="$textNeutralHeavy">
        {text}
      </Text>
      {image ? (
        <CacheImage source={image} contentFit="contain" style={size} />
      ) : (
        <Image picture="scan" style={size} />
      )}
    </TouchableOpacity>
  );
}

const size = { width: 45, height: 45, borderRadius: 8 };
