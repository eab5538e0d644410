import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { createElement } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { createSimpleAlertFn } from '@/design-system/components/createSimpleAlertFn';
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
import { CloseIconBtn } from '@/routing/CloseIconBtn';

interface RouteProps {
  navigation: { goBack(): void };
}

const openings = { sheet: sheetGroup, sheetWithoutSwipe: closingGroup, closablePage: closablePageGroup };

/** Turns what a feature says of its route into the header and the way in that the stack shows. */
export function useRouteOptions() {
  const t = useTranslate();
  const color = useColor();
  const headers = {
    hidden: hiddenHeader,
    floating: floatingHeader,
    clear: { ...floatingHeader, headerStyle: { backgroundColor: 'transparent' } },
    blurred: useBlurHeaderOptions(),
  };
  return ({ title, header, opens, asksBeforeClosing, ground, options }: FeatureRoute) =>
    (props: RouteProps): NativeStackNavigationOptions => ({
      ...(opens && openings[opens](props)),
      ...(asksBeforeClosing && {
        headerRight: () =>
          createElement(CloseIconBtn, {
            goBack: () => createSimpleAlertFn(asksBeforeClosing, props.navigation.goBack),
          }),
      }),
      ...(header && headers[header]),
      ...(ground && navigationAddBackground(color(ground))),
      ...(title && { title: t(title) }),
      ...(typeof options === 'function' ? options({ t }) : options),
    });
}
