import { loadWhenAsked } from './frame/loadWhenAsked';
import type { ServerContext, Service } from './frame/service';
import type { PhotoReader } from './photos/photoReader';
import type { SearchIndexes } from './search/searchIndexes';

export interface NeighbourOptions {
  search: SearchIndexes;
  photoAt: PhotoReader;
  /** Whether invented weather is served. It is only for trying the app: nobody should protect their skin by it. */
  hasWeather?: boolean;
}

/** What a real installation asks of other people's services. Each speaks the protocol of the real one. */
export function createNeighbours(
  context: ServerContext,
  { search, photoAt, hasWeather = true }: NeighbourOptions,
): Service[] {
  const weather = loadWhenAsked('/weather', async () =>
    (await import('./weather/weatherService')).createWeatherService(context),
  );
  return [
    ...(hasWeather ? [weather] : []),
    loadWhenAsked('/vision', async () =>
      (await import('./text-recognition/textRecognitionService')).createTextRecognition(photoAt),
    ),
    loadWhenAsked('/places', async () => (await import('./places/placeService')).createPlaceService()),
    loadWhenAsked('/assistant', async () => {
      await (await import('./assistant/understanding/knowledge')).learnInThread();
      return (await import('./assistant/assistantService')).createAssistant(search);
    }),
    loadWhenAsked('/stock-photos', async () =>
      (await import('./stock-photos/stockPhotoService')).createStockPhotos(),
    ),
    loadWhenAsked('/video', async () => (await import('./video/videoService')).createVideos()),
    loadWhenAsked('/barcode-site', async () =>
      (await import('./barcode-site/barcodeSite')).createBarcodeSite(search),
    ),
  ];
}
