import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { largeTable } from '@/compare-evaluate/gallery/largeTable';
import { Gallery } from '@/design-system/gallery/Gallery';
import { kitPages } from '@/design-system/gallery/kitPages';
import { markupPage } from '@/markup/gallery/markupPage';
import { splash } from '@/platform/splash/splash';
import { productCardPages } from '@/product-cards/gallery/productCardPages';
import { longRoutine } from '@/routine-core/gallery/longRoutine';

/** The pages of the gallery. Features with components of their own add theirs here. */
const pages = [...kitPages, ...productCardPages, markupPage, longRoutine, largeTable];

/** The gallery of the design system; `?page=Buttons` opens one of its pages. */
export function GalleryScreen() {
  const wanted = new URLSearchParams(window.location.search).get('page');
  return (
    <GestureHandlerRootView style={{ flex: 1 }} onLayout={splash.hide}>
      <SafeAreaProvider>
        <Gallery pages={pages} initialPage={wanted ?? undefined} />
      </SafeAreaProvider>
    </GestureHandlerRootView>
  );
}
