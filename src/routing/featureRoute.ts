import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { FunctionComponent } from 'react';

import type { Translate } from '@/language/t';
import type { TextKey } from '@/language/textKey';
import type { ColorToken } from '@/design-system/colors/colorTable';

import type { LinkableRoute } from './addressParams';

/** A screen with its header and its way to open. What is left out is as in the rest of the screen's stack. */
export interface FeatureRoute {
  screen: FunctionComponent<never> & { preload?(): Promise<void> };
  /** The key of the header's title. */
  title?: TextKey;
  /** `floating` and `clear` lie over the content, `blurred` lets it shine through. */
  header?: 'hidden' | 'floating' | 'blurred' | 'clear';
  /** A page with a back button, unless it opens as one of these, which close with a button. */
  opens?: 'sheet' | 'sheetWithoutSwipe' | 'closablePage';
  /** The background of header and content, where it isn't the usual one of pages. */
  ground?: ColorToken;
  /** Further options of the navigation library. */
  options?: NativeStackNavigationOptions | ((texts: { t: Translate }) => NativeStackNavigationOptions);
  /** Screens with different ids lie above each other; without an id, a second one takes the place of the first. */
  getId?: (props: { params: Readonly<object | undefined> }) => string | undefined;
  /** The screen's address, for links and for reloading the page. Without one only the app itself opens the screen. */
  address?: LinkableRoute;
  /** Loads the screen's code with the app (`start`), or a moment after the first screen stands (`soon`). */
  preload?: 'start' | 'soon';
}

/**
 * A feature's table: by stack, then by the name of the route, the same names as in its table of parameters.
 * `Tabs` are the places at the bottom of home, `Everywhere` is what opens above all stacks.
 */
export type FeatureRoutes<Params> = {
  [Stack in keyof Params]: { [Name in keyof Params[Stack]]: FeatureRoute };
};
