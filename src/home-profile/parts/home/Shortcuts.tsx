import { useNavigation } from '@react-navigation/native';

import type { TextKey } from '@/language/textKey';
import { useTranslate } from '@/language/useTranslate';
import { RowScroller } from '@/design-system/page/RowScroller';
import { useColor, useKitMode } from '@/design-system/colors/colorMode';
import type { ColorToken, GroundToken } from '@/design-system/colors/colorTable';
import { Icon } from '@/design-system/kit/Icon';
import { Text } from '@/design-system/kit/Text';
import { textWidth } from '@/design-system/kit/textSize';
import { TouchableOpacity } from '@/design-system/kit/TouchableOpacity';
import type { IconName } from '@/design-system/kit/useIconPath';
import { View } from '@/design-system/kit/View';
import { useSetWalkthroughKey } from '@/tours/useSetWalkthroughKey';
import { useScreenMetrics } from '@/platform/device/screen';
import { simpleClick } from '@/server-access/reporting/clicks';

interface Scheme {
  bg: GroundToken;
  disc: ColorToken;
  text: ColorToken;
  isStrong?: boolean;
}

const strong = {
  primary: { bg: 'violet30', disc: 'violet70', text: 'white', isStrong: true },
  general: { bg: 'blue10', disc: 'blue60', text: 'white', isStrong: true },
} satisfies Record<string, Scheme>;

const schemes: Record<'light' | 'dark', Record<keyof typeof strong, Scheme>> = {
  light: {
    primary: { bg: '$violet', disc: '$backgroundPrimaryHeavy', text: '$textPrimary' },
    general: { bg: '$backgroundGeneralLight', disc: '$backgroundGeneralHeavy', text: '$textGeneral' },
  },
  dark: strong,
};

interface Shortcut {
  title: TextKey;
  icon: IconName;
  event: string;
  open: () => void;
}

function useShortcuts(): Shortcut[] {
  const { navigate } = useNavigation();
  const openTour = useSetWalkthroughKey();
  return [
    {
      title: 'shortcuts.search',
      icon: 'search',
      event: 'homeShortcuts_search',
      open: () =>
        navigate('HomeStack', { screen: 'Searchbar', params: { addPopularBrands: true, autoFocus: true } }),
    },
    {
      title: 'shortcuts.barcode',
      icon: 'barcode',
      event: 'homeShortcuts_barcode',
      open: () => navigate('ExploreStack', { screen: 'UniversalScanner' }),
    },
    {
      title: 'shortcuts.compare',
      icon: 'compare',
      event: 'homeShortcuts_compare',
      open() {
        openTour('compare_products');
        navigate('ExploreStack', { screen: 'Compare' });
      },
    },
    {
      title: 'shortcuts.photo',
      icon: 'camera',
      event: 'homeShortcuts_analyzer',
      open: () => navigate('ExploreStack', { screen: 'IngredientAnalyzer' }),
    },
    {
      title: 'shortcuts.add',
      icon: 'upload',
      event: 'homeShortcuts_submitProduct',
      open: () => navigate('ExploreStack', { screen: 'AddProductToDB' }),
    },
    {
      title: 'scanShelf',
      icon: 'product',
      event: 'homeShortcuts_bulkAnalyzer',
      open: () => navigate('HomeStack', { screen: 'BulkProductAnalyzer' }),
    },
    {
      title: 'shortcuts.review',
      icon: 'review',
      event: 'homeShortcuts_review',
      open: () => navigate('ExploreStack', { screen: 'ReviewProduct' }),
    },
  ];
}

/** A row of buttons that open the app's main features. */
export function Shortcuts() {
  const t = useTranslate();
  const { w, isLargeScreen } = useScreenMetrics();
  const { primary, general } = schemes[useKitMode()];
  const paint = useColor();
  return (
    <RowScroller
      directionalLockEnabled
      nestedScrollEnabled
      gap={12}
      contentContainerStyle={{ paddingBottom: 6 }}
    >
      {useShortcuts().map(({ title, icon, event, open }, index) => {
        const scheme = index === 0 ? strong.primary : index % 2 ? general : primary;
        const { bg, disc, text, isStrong = false } = scheme;
        return (
          <TouchableOpacity
            key={title}
            bg={bg}
            carries={isStrong ? text : undefined}
            br="br40"
            padding="lg"
            gap="lg"
            shadow="sh10"
            onPress={() => {
              simpleClick(event);
              open();
            }}
            // Grows with the font size that the user has set, so that no word is broken.
            style={{ width: textWidth(w(isLargeScreen ? 45 : 35)) }}
          >
            <View
              center
              br="br100"
              style={{ width: 35, height: 35, backgroundColor: paint(disc, isStrong ? 0.2 : 1) }}
            >
              <Icon name={icon} size={18} color="white" />
            </View>
            <Text type="text70M" lineHeight={20} color={text} on={isStrong ? undefined : bg}>
              {t(title).replace(' ', '\n')}
            </Text>
          </TouchableOpacity>
        );
      })}
    </RowScroller>
  );
}
