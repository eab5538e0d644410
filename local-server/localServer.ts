import { accessSync, constants, mkdirSync } from 'node:fs';

import { catalogueOf } from './catalogue/catalogueOf';
import { createCloudServices } from './cloud/cloudService';
import { keepToProject } from './cloud/keepToProject';
import { connectRealCloud } from './cloud/realCloud';
import { createContentService } from './content/contentService';
import { openHttpServer, type HttpServer } from './frame/httpServer';
import { lockDataFolder } from './frame/lockDataFolder';
import type { ServerContext, Service } from './frame/service';
import { createPublicAddress } from './frame/publicAddress';
import { createTestClock } from './frame/testClock';
import { createTestSwitches } from './frame/testSwitches';
import { createWebApp } from './frame/webApp';
import { createNeighbours } from './neighbours';
import { createPhotoReader, type PhotoReader } from './photos/photoReader';
import { createPictureService } from './pictures/pictureService';
import { createSearchIndexes } from './search/searchIndexes';
import { createSearchService } from './search/searchService';
import { createTranslationService } from './translations/translationService';
import { createWebsiteService } from './websites/websiteService';

export interface LocalServerOptions {
  /** The port; 0 takes any free one. */
  port: number;
  host?: string;
  dataDir: string;
  /** The folder of the built app. */
  webDir: string;
  /** Lets tests make requests fail and set the clock, under `/_test/…`. */
  testSwitches?: boolean;
  log?(line: string): void;
}

/** Every server that the app talks to, in one process and on one port. */
export async function openLocalServer(options: LocalServerOptions): Promise<HttpServer> {
  const { port, host, dataDir, webDir, testSwitches, log = console.log } = options;
  // Only the user who runs the server may open the data folder, since it holds people's diaries.
  mkdirSync(dataDir, { recursive: true, mode: 0o700 });
  accessSync(dataDir, constants.W_OK);
  // An app that is built for a real cloud project signs its users in there, and keeps their photos there.
  const { EXPO_PUBLIC_CLOUD_PROJECT: project, EXPO_PUBLIC_CLOUD_BUCKET: bucket = '' } = process.env;
  keepToProject(dataDir, project);

  const unlock = lockDataFolder(dataDir);

  const clock = createTestClock();
  const context: ServerContext = { dataDir, now: clock.now, log };
  const search = createSearchIndexes();
  const real = project ? connectRealCloud({ ...context, project, bucket }) : undefined;
  const cloud = real ? { idTokens: real, services: [] } : await createCloudServices(context);
  const ownPhotoAt = createPhotoReader(() => services);
  const photoAt: PhotoReader = async (address) => (await real?.photoAt(address)) ?? ownPhotoAt(address);
  const services: Service[] = [
    createContentService(context, {
      catalogue: catalogueOf(context, Boolean(real)),
      search,
      photoAt,
      idTokens: cloud.idTokens,
      hasDemoAccount: !real,
    }),
    createSearchService(context, search),
    createPictureService(search),
    ...cloud.services,
    createTranslationService(),
    createPublicAddress(),
    createWebsiteService(search),
    ...createNeighbours(context, { search, photoAt, hasWeather: !real }),
    createWebApp(webDir),
    { name: 'lock', handle: async () => undefined, close: unlock },
  ];

  const asked = testSwitches ? [createTestSwitches(clock), ...services] : services;
  return openHttpServer({ services: asked, host, port, log });
}
