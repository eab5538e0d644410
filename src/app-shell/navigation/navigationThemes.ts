import { DefaultTheme, type Theme } from '@react-navigation/native';

import { fontFamily } from '@/design-system/tokens/fontFaces';
import { palette } from '@/design-system/colors/palette';

const face = (weight: 400 | 500 | 600 | 700) => ({
  fontFamily: fontFamily[weight].normal,
  fontWeight: 'normal' as const,
});

const fonts: Theme['fonts'] = { regular: face(400), medium: face(500), bold: face(600), heavy: face(700) };

export const NavLightTheme: Theme = {
  ...DefaultTheme,
  fonts,
  colors: {
    background: palette.whitish,
    border: palette.grey70,
    card: palette.white,
    notification: 'rgb(255, 59, 48)',
    primary: palette.violet30,
    text: 'rgb(28, 28, 30)',
  },
};

export const NavDarkTheme: Theme = {
  dark: true,
  fonts,
  colors: {
    background: palette.blackish,
    border: palette.grey5,
    card: palette.blackish,
    notification: 'rgb(255, 69, 58)',
    primary: palette.violet20,
    text: 'rgb(229, 229, 231)',
  },
};
