import { useTranslate } from '@/language/useTranslate';
import { Icon } from '@/design-system/kit/Icon';
import { Text } from '@/design-system/kit/Text';
import { TouchableOpacity } from '@/design-system/kit/TouchableOpacity';
import { View } from '@/design-system/kit/View';
import { clipboard } from '@/platform/clipboard/clipboard';

import { useStore } from '../analyzerContext';

/** The ways to hand over an ingredient list. */
export function ListSources({ onPick }: { onPick: (from: 'camera' | 'gallery') => void }) {
  const t = useTranslate();
  const setState = useStore((state) => state.setState);
  const paste = async () => {
    // A browser may refuse to read the clipboard: the field opens all the same, to paste by hand.
    const copied = await clipboard.read().catch(() => '');
    setState(copied || ' ', 'ingredients');
  };
  const sources = [
    { icon: 'camera', label: t('scanScreen.photo.title'), choose: () => onPick('camera') },
    { icon: 'upload', label: t('scanScreen.upload'), choose: () => onPick('gallery') },
    { icon: 'paste', label: t('scanScreen.ingredients.paste'), choose: () => void paste() },
  ] as const;
  return (
    <View gap="md">
      {sources.map(({ icon, label, choose }) => (
        <TouchableOpacity
          key={icon}
          row
          centerV
          gap="lg"
          padding="lg"
          br="br40"
          bg="$violet"
          onPress={choose}
          style={{ minHeight: 52 }}
        >
          <Icon name={icon} size={18} color="$iconPrimary" />
          <Text flex type="text80M" color="$textPrimary" on="$violet">
            {label}
          </Text>
        </TouchableOpacity>
      ))}
    </View>
  );
}
