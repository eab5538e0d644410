import type { GalleryPage } from './GalleryPage';
import { buttons } from './pages/buttons';
import { dialogs } from './pages/dialogs';

/** The pages of the design system itself; a subsystem with components to show keeps pages of its own. */
export const kitPages: readonly GalleryPage[] = [buttons, dialogs];
