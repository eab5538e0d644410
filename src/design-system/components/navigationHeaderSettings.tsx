import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';

import { textSize } from '../kit/textSize';
import { fontFamily } from '../tokens/fontFaces';
import { GoBackIconBtn } from './GoBackIconBtn';

/** The header that a stack's screens start from; `extra` overrides any part of it. */
export const navigationHeaderSettings = (
  goBack: () => void,
  extra: NativeStackNavigationOptions = {},
): NativeStackNavigationOptions => ({
  headerBackButtonDisplayMode: 'minimal',
  headerLeft: () => <GoBackIconBtn goBack={goBack} />,
  // The browser lets a long title run up to the back button.
  headerTitleStyle: {
    fontFamily: fontFamily[500].normal,
    fontSize: textSize(18),
    letterSpacing: 0.5,
    paddingHorizontal: 12,
  } as object,
  headerShadowVisible: false,
  headerTitleAlign: 'center',
  title: '',
  ...extra,
});
