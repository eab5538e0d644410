import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';

import { useTranslate } from '@/language/useTranslate';
import { useColor } from '@/design-system/colors/colorMode';
import type { FeatureRoute } from '@/routing/featureRoute';
import {
  closablePageGroup,
  closingGroup,
  floatingHeader,
  hiddenHeader,
  navigationAddBackground,
  sheetGroup,
  useBlurHeaderOptions,
} from '@/routing/headerOptions';

interface RouteProps {
  navigation: { goBack(): void };
}

const openings = { sheet: sheetGroup, sheetWithoutSwipe: closingGroup, closablePage: closablePageGroup };

/** Turns a feature's route settings into the stack's options for header and animation. */
export function useRouteOptions() {
  const t = useTranslate();
  const color = useColor();
  const headers = {
    hidden: hiddenHeader,
    floating: floatingHeader,
    clear: { ...floatingHeader, headerStyle: { backgroundColor: 'transparent' } },
    blurred: useBlurHeaderOptions(),
  };
  return ({ title, header, opens, ground, options }: FeatureRoute) =>
    (props: RouteProps): NativeStackNavigationOptions => ({
      ...(opens && openings[opens](props)),
      ...(header && headers[header]),
      ...(ground && navigationAddBackground(color(ground))),
      ...(title && { title: t(title) }),
      ...(typeof options === 'function' ? options({ t }) : options),
    });
}
