import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { createElement, type ReactElement, useLayoutEffect, useMemo } from 'react';
import { Platform, type TextStyle, View, type ViewStyle } from 'react-native';

import { useColor, useKitMode } from '@/design-system/colors/colorMode';
import {
  headerTitleStyle as titleStyle,
  navigationHeaderSettings,
} from '@/design-system/page/navigationHeaderSettings';
import { headerHeight, pageWidth, useColumnInset } from '@/platform/device/screen';

import { CloseIconBtn } from './CloseIconBtn';

type StackOptions = NativeStackNavigationOptions;

export const hiddenHeader: StackOptions = { headerShown: false };

/** A header without a ground of its own, above the content. */
export const floatingHeader: StackOptions = { headerTransparent: true };

export const navigationAddBackground = (background: string): StackOptions => ({
  contentStyle: { backgroundColor: background },
  headerStyle: { backgroundColor: background },
});

/** The page background of the colour mode, for a screen's content and its header. */
export function useNavigationAddBackground(): StackOptions {
  const color = useColor();
  const mode = useKitMode();
  return useMemo(
    () =>
      navigationAddBackground(
        color(mode === 'light' ? '$backgroundGeneralLight' : '$backgroundElevatedLight'),
      ),
    [color, mode],
  );
}

/** A header that floats over the content, which shows through it in a blur. */
export function useBlurHeaderOptions(): StackOptions {
  const color = useColor();
  return useMemo(() => {
    // Android draws no blur: there the ground alone keeps the title apart from what passes below it.
    const backgroundColor =
      Platform.OS === 'android' ? color('$backgroundDefault', 0.95) : color('$overlayImage');
    const blur = { flex: 1, backgroundColor, backdropFilter: 'blur(14px)' };
    return {
      headerBlurEffect: 'systemUltraThinMaterial',
      headerTransparent: true,
      headerStyle: { backgroundColor, height: headerHeight } as StackOptions['headerStyle'],
      headerBackground: Platform.OS === 'web' ? () => createElement(View, { style: blur }) : undefined,
    };
  }, [color]);
}

/**
 * In a browser's wide window the header's buttons stand above the page's column, not at the edges of the window.
 * The browser's header takes these options, which phones don't know.
 */
export function useHeaderInColumn(): StackOptions {
  const inset = useColumnInset();
  return useMemo(() => {
    if (!inset) return {};
    const options = {
      headerLeftContainerStyle: { marginStart: inset },
      headerRightContainerStyle: { marginEnd: inset },
      headerTitleContainerStyle: { maxWidth: pageWidth - 112 },
    };
    return options as StackOptions;
  }, [inset]);
}

interface WithNavigation {
  navigation: { goBack(): void };
}

/** What every route of a stack starts from: a back button, no title, the page background of the colour mode. */
export function useStackDefaults(): (route: WithNavigation) => StackOptions {
  const background = useNavigationAddBackground();
  const inColumn = useHeaderInColumn();
  return useMemo(
    () =>
      ({ navigation }) =>
        navigationHeaderSettings(navigation.goBack, { ...background, ...inColumn }),
    [background, inColumn],
  );
}

const closable = (goBack: () => void): StackOptions => ({
  headerBackVisible: false,
  headerLeft: () => null,
  title: '',
  headerRight: () => createElement(CloseIconBtn, { goBack }),
});

/**
 * A sheet comes from below. It has no `presentation`, which iOS alone would follow: there a modal hides whatever
 * another area opens after it.
 */
const sheet = (goBack: () => void): StackOptions => ({ ...closable(goBack), animation: 'fade_from_bottom' });

/** A sheet that closes with its button alone. */
export const navigationGroupSettings = ({
  goBack,
  addColor,
}: {
  goBack: () => void;
  addColor?: StackOptions;
}): StackOptions => ({ ...sheet(goBack), gestureEnabled: false, ...addColor });

export const closingGroup = ({ navigation }: WithNavigation) => navigationGroupSettings(navigation);

/** A sheet that a swipe closes too. */
export const sheetGroup = ({ navigation }: WithNavigation) => sheet(navigation.goBack);

/** A page that comes in from the side and closes with a button. */
export const closablePageGroup = ({ navigation }: WithNavigation): StackOptions => ({
  ...closable(navigation.goBack),
  animation: 'slide_from_right',
});

export interface HeaderSettings {
  style?: ViewStyle;
  backgroundColor?: string;
  title?: string;
  headerTitleStyle?: TextStyle;
  /** A component in place of the title's text. */
  headerTitle?: () => ReactElement;
  headerLeft?: () => ReactElement | null;
  headerRight?: () => ReactElement | null;
  transparent?: boolean;
}

/**
 * Lets a screen set its own header; what it doesn't name stays as its route has it. The settings are set again
 * when they are another record, so a screen keeps them in `useMemo`.
 */
export function useHeaderSettings(
  settings: HeaderSettings,
  navigation: { setOptions(options: StackOptions): void },
) {
  useLayoutEffect(() => {
    const { style, backgroundColor, title, headerTitleStyle, transparent } = settings;
    const { headerTitle, headerLeft, headerRight } = settings;
    const options: StackOptions = {};
    if (style || backgroundColor) {
      options.headerStyle = { ...style, backgroundColor } as StackOptions['headerStyle'];
    }
    if (title) options.title = title;
    if (headerTitleStyle) {
      const { fontFamily } = titleStyle;
      const style = { ...titleStyle, ...headerTitleStyle, fontFamily };
      options.headerTitleStyle = style as StackOptions['headerTitleStyle'];
    }
    if (headerTitle) options.headerTitle = headerTitle;
    if (headerLeft) options.headerLeft = headerLeft;
    if (headerRight) options.headerRight = headerRight;
    if (transparent) options.headerTransparent = true;
    navigation.setOptions(options);
  }, [settings, navigation]);
}

/** Sets a title that the text tables lack, or that comes with the screen's content. */
export function useHeaderTitle(
  title: string | undefined,
  navigation: Parameters<typeof useHeaderSettings>[1],
) {
  useHeaderSettings(
    useMemo(() => ({ title }), [title]),
    navigation,
  );
}
