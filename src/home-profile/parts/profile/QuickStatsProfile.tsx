import { useNavigation } from '@react-navigation/native';

import { useTranslate } from '@/language/useTranslate';
import { useGetUserDimensions } from '@/account/userHooks';
import { Text } from '@/design-system/kit/Text';
import { TouchableOpacity } from '@/design-system/kit/TouchableOpacity';
import { View } from '@/design-system/kit/View';
import { emojiMapper } from '@/product-knowledge/emojiMapper';
import { useRoutineProductsStore } from '@/routine-core/store/routineProductsStore';
import {
  useGetReviewedCount,
  useGetSavedProducts,
  useGetSavedProductsCount,
  useGetShelfCount,
} from '@/saved-products/queries';

/** A no-break space, which keeps a number on one line with its noun. */
const unbroken = '\u00a0';

/** The skin profile as emojis, and how many products and reviews the user has. */
export function QuickStatsProfile() {
  return (
    <View gap="md">
      <SkinChips />
      <Counts />
    </View>
  );
}

function SkinChips() {
  const t = useTranslate();
  const { navigate } = useNavigation();
  const skin = Object.entries(useGetUserDimensions()).flatMap(([dimension, value]) => {
    const emoji = value && emojiMapper[value]?.emoji;
    return emoji ? [{ dimension, emoji }] : [];
  });
  if (skin.length === 0) return null;
  return (
    <TouchableOpacity
      row
      wrap
      gap="xs"
      aria-label={t('skinProfile')}
      hitSlop={8}
      onPress={() => navigate('ProfileStack', { screen: 'FaceScannerResults' })}
    >
      {skin.map(({ dimension, emoji }) => (
        <View key={dimension} center paddingH="md" br="br100" style={{ minHeight: 26 }}>
          <View fill br="br100" bg="$backgroundElevatedLight" style={{ opacity: 0.35 }} />
          <Text type="text80R">{emoji}</Text>
        </View>
      ))}
    </TouchableOpacity>
  );
}

function Counts() {
  const t = useTranslate();
  const counts = {
    routine: useRoutineProductsStore(({ product_order }) => product_order.length),
    countShelf: useGetShelfCount(),
    countSavedProducts: useGetSavedProductsCount(),
    countReviews: useGetReviewedCount(),
  };
  // While the counts load, their line is invisible but keeps its place: zeros would look as if all products were gone.
  const isUnknown = useGetSavedProducts().isPending;
  const texts = Object.entries(counts).map(([name, count]) => ({
    name,
    count,
    text: t(`counts.${name}`, { count }).replace(' ', unbroken),
  }));
  return (
    <Text type="text80R" color="$textNeutral" aria-hidden={isUnknown} style={isUnknown && { opacity: 0 }}>
      {texts.map(({ name, count, text }, place) => (
        <Text
          key={name}
          type="text80R"
          color="$textNeutral"
          highlight={String(count)}
          highlightStyle={{ fontFamily: 'Outfit-Medium' }}
        >
          {place > 0 ? ` ⋅ ${text}` : text}
        </Text>
      ))}
    </Text>
  );
}
