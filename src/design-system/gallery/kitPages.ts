import type { GalleryPage } from './GalleryPage';
import { buttons } from './pages/buttons';
import { colors } from './pages/colors';
import { dialogs } from './pages/dialogs';
import { fields } from './pages/fields';
import { icons } from './pages/icons';
import { shared } from './pages/shared';
import { skeletons } from './pages/skeletons';
import { surfaces } from './pages/surfaces';
import { texts } from './pages/texts';

/** The pages of the design system itself; a subsystem with components to show keeps pages of its own. */
export const kitPages: readonly GalleryPage[] = [
  texts,
  colors,
  icons,
  buttons,
  fields,
  surfaces,
  dialogs,
  shared,
  skeletons,
];
