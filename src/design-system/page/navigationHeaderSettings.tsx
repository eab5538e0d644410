import { HeaderTitle } from '@react-navigation/elements';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { Platform } from 'react-native';

import { textSize } from '../kit/textSize';
import { fontFamily } from '../tokens/fontFaces';
import { GoBackIconBtn } from './GoBackIconBtn';

/** In the browser every header title is a heading, so an empty title would be an empty heading. */
export const headingForWords: NativeStackNavigationOptions =
  Platform.OS === 'web'
    ? { headerTitle: (title) => (title.children ? <HeaderTitle {...title} /> : null) }
    : {};

export const headerTitleStyle = {
  fontFamily: fontFamily[500].normal,
  // The header doesn't grow, so much larger a title would lose its end.
  fontSize: textSize(18, 22),
  letterSpacing: 0.5,
  // In the browser a long title would touch the back button.
  paddingHorizontal: 12,
};

/** The header that a stack's screens start from; `extra` overrides any part of it. */
export const navigationHeaderSettings = (
  goBack: () => void,
  extra: NativeStackNavigationOptions = {},
): NativeStackNavigationOptions => ({
  headerBackButtonDisplayMode: 'minimal',
  headerLeft: () => <GoBackIconBtn goBack={goBack} />,
  headerTitleStyle,
  headerShadowVisible: false,
  headerTitleAlign: 'center',
  title: '',
  ...headingForWords,
  ...extra,
});
