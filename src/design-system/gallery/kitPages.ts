import type { GalleryPage } from './GalleryPage';
import { backgrounds } from './pages/backgrounds';
import { buttons } from './pages/buttons';
import { calendar } from './pages/calendar';
import { colors } from './pages/colors';
import { dialogs } from './pages/dialogs';
import { fields } from './pages/fields';
import { icons } from './pages/icons';
import { moments } from './pages/moments';
import { pageParts } from './pages/pageParts';
import { pagers } from './pages/pagers';
import { readingStates } from './pages/reading';
import { screenParts } from './pages/screenParts';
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
  screenParts,
  pageParts,
  calendar,
  skeletons,
  readingStates,
  backgrounds,
  pagers,
  moments,
];
