import { SafeAreaProvider } from 'react-native-safe-area-context';

import { Gallery } from '@/design-system/gallery/Gallery';
import { kitPages } from '@/design-system/gallery/kitPages';

/** Address of the gallery in a development build; `?page=Buttons` opens it on one subject. */
export const galleryPath = '/gallery';

/** Subsystems with components of their own to show add their pages here. */
const pages = [...kitPages];

export function GalleryScreen() {
  const wanted = new URLSearchParams(window.location.search).get('page');
  return (
    <SafeAreaProvider>
      <Gallery pages={pages} initialPage={wanted ?? undefined} />
    </SafeAreaProvider>
  );
}
