import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { FunctionComponent } from 'react';

import type { Translate } from '@/language/t';
import type { TextKey } from '@/language/textKey';
import type { ColorToken } from '@/design-system/colors/colorTable';

import type { LinkableRoute } from './addressParams';

/** What one screen brings along. Where it says nothing, the screen is as the rest of its stack. */
export interface FeatureRoute {
  screen: FunctionComponent<never> & { preload?(): Promise<void> };
  /** The key of the header's title. */
  title?: TextKey;
  /** `floating` and `clear` lie over the content, `blurred` lets it shine through. */
  header?: 'hidden' | 'floating' | 'blurred' | 'clear';
  /** A page with a back button, unless it opens as one of these, which close with a button. */
  opens?: 'sheet' | 'sheetWithoutSwipe' | 'closablePage';
  /** The ground of header and content where it isn't the page's. */
  ground?: ColorToken;
  /** What else the header and the way in need. */
  options?: NativeStackNavigationOptions | ((texts: { t: Translate }) => NativeStackNavigationOptions);
  /** Routes with different ids lie above each other; without one the second takes the first one's place. */
  getId?: (props: { params: Readonly<object | undefined> }) => string | undefined;
  /** How a link or a reloaded page names it. Without an address only the app itself opens the screen. */
  address?: LinkableRoute;
  /** Its code arrives with the app (`start`), or a moment after the first screen stands (`soon`). */
  preload?: 'start' | 'soon';
}

/**
 * A feature's table: by stack, then by the name of the route, the same names as in its table of parameters.
 * `Tabs` are the places at the bottom of home, `Everywhere` is what opens above all stacks.
 */
export type FeatureRoutes<Params> = {
  [Stack in keyof Params]: { [Name in keyof Params[Stack]]: FeatureRoute };
};
